/*
 * Lays out a pressable row with a picture on the left and its text centred beside it.
 */
import type { PropsWithChildren, ReactElement } from 'react';
import { Column } from '@/ui/layout/Column';
import { Row } from '@/ui/layout/Row';

interface PictureRowProps extends PropsWithChildren {
  picture: ReactElement;
  onPress: () => void;
}

/**
 * Not applied by the row: whoever passes the picture sets it there, which keeps pictures equal in
 * size.
 */
export const pictureStyle = { width: 72, height: 72, borderRadius: 8, overflow: 'hidden' } as const;

export const PictureRow = ({ picture, onPress, children }: PictureRowProps) => (
  <Row self="stretch" margin={{ top: 16 }} onPress={onPress}>
    {picture}
    <Column flex={1} self="center" margin={{ left: 16 }}>
      {children}
    </Column>
  </Row>
);
