/*
 * Lists spots in a sheet, where a tap on one both chooses it and closes the sheet. It shares
 * `usePick` and the picture rows with the sheet for dogs.
 */
import type { ComponentProps } from 'react';
import { SpotImage } from '@/ui/images/SpotImage';
import { CommonModal, ModalBody } from '@/ui/sheet/CommonModal';
import { MediumP, RegularP } from '@/ui/text/variants';
import { PictureRow, pictureStyle } from './PictureRow';
import { usePick } from './usePick';

/**
 * The picture's own fields come from `SpotImage`; `id` serves as the row's key and so has to be
 * unique in the list.
 */
export type PickableSpot = ComponentProps<typeof SpotImage>['spot'] & { id: string; title?: string | null };

export interface PickerSpotsParams {
  spots: readonly PickableSpot[];
  onPress: (spot: PickableSpot) => void;
}

export const PickerSpotsModal = ({
  spots,
  onPress,
  onModalHide,
}: PickerSpotsParams & { onModalHide: () => void }) => {
  // Rows call `pick` rather than `onPress`, so that the caller's next step waits until the sheet
  // is out of the way.
  const { pick, sheet } = usePick(onPress, onModalHide);
  return (
    <CommonModal {...sheet} title="Select spot">
      <ModalBody>
        <RegularP>Tap on a spot to view its calendar</RegularP>
        {spots.map((spot) => (
          <PictureRow
            key={spot.id}
            picture={<SpotImage spot={spot} style={pictureStyle} />}
            onPress={() => pick(spot)}
          >
            <MediumP>{spot.title}</MediumP>
          </PictureRow>
        ))}
      </ModalBody>
    </CommonModal>
  );
};
