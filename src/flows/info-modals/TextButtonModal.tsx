/*
 * Fills an `InfoSheet` with a text and an optional bold line above it, while `useNamedSheet`
 * supplies the sheet's remaining props.
 */
import { InfoSheet } from '@/ui/sheet/InfoSheet';
import { RegularP, SemiBoldP } from '@/ui/text/variants';
import { useNamedSheet } from '../named-modals/useNamedSheet';

export interface TextButtonParams {
  title: string;
  text: string;
  /**
   * An empty string counts as no bold line.
   */
  boldText?: string;
}

export const TextButtonModal = ({
  title,
  text,
  boldText,
  onModalHide,
}: TextButtonParams & { onModalHide: () => void }) => (
  <InfoSheet {...useNamedSheet(onModalHide)} title={title} scrollEnabled={false}>
    {!!boldText && <SemiBoldP margin={{ bottom: 8 }}>{boldText}</SemiBoldP>}
    <RegularP margin={{ bottom: 24 }}>{text}</RegularP>
  </InfoSheet>
);
