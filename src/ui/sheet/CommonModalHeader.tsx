/*
 * Maps a `ModalHeaderStyle` to the component that draws it, and passes on the remaining props
 * unchanged.
 */
import { ModalHeaderDone } from './ModalHeaderDone';
import { ModalHeaderSimple } from './ModalHeaderSimple';
import { ModalHeaderStyle } from './ModalHeaderStyle';
import { ModalHeaderWithDash, type ModalHeaderWithDashProps } from './ModalHeaderWithDash';
import { ModalHeaderWithInfo } from './ModalHeaderWithInfo';

export const CommonModalHeader = ({
  type,
  ...header
}: ModalHeaderWithDashProps & { type: ModalHeaderStyle }) => {
  switch (type) {
    case ModalHeaderStyle.Dash:
      return <ModalHeaderWithDash {...header} />;
    case ModalHeaderStyle.Simple:
      return <ModalHeaderSimple {...header} />;
    case ModalHeaderStyle.Empty:
      return null;
    case ModalHeaderStyle.Done:
      return <ModalHeaderDone {...header} />;
    // Of the present members only `Info` gets here. A member added to the enum would also be drawn
    // as `Info`, without a type error.
    default:
      return <ModalHeaderWithInfo {...header} />;
  }
};
