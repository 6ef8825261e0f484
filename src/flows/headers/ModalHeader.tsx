import type { StackHeaderProps } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import { ModalHeaderWithDash } from '@/ui/sheet/header/ModalHeaderWithDash';
import { leaveScreen, titleOf } from './TitleHeader';

interface ModalHeaderProps extends StackHeaderProps {
  title?: string;
  headerRight?: ReactNode;
}

/** The header of screens that open as a card over the one below; it looks like a bottom sheet's. */
export const ModalHeader = (props: ModalHeaderProps) => (
  <ModalHeaderWithDash
    title={titleOf(props)}
    closeModal={() => leaveScreen(props)}
    rightButton={props.headerRight}
  />
);
