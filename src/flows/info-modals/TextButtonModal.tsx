import { RegularP, SemiBoldP } from '@/ui/text/variants';
import { InfoSheet } from './InfoSheet';

export interface TextButtonParams {
  title: string;
  text: string;
  boldText?: string;
}

export const TextButtonModal = ({
  title,
  text,
  boldText,
  onModalHide,
}: TextButtonParams & { onModalHide: () => void }) => (
  <InfoSheet title={title} scrollEnabled={false} onModalHide={onModalHide}>
    {!!boldText && <SemiBoldP margin={{ bottom: 8 }}>{boldText}</SemiBoldP>}
    <RegularP margin={{ bottom: 24 }}>{text}</RegularP>
  </InfoSheet>
);
