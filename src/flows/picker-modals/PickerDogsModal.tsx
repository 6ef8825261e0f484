/*
 * Lists dogs in a sheet and takes a tap on one as the final choice, with no button to confirm. The
 * tap goes to `pick`, which calls `onPress` once the sheet has gone.
 */
import type { ComponentProps } from 'react';
import { DogImage } from '@/ui/images/DogImage';
import { CommonModal, ModalBody } from '@/ui/sheet/CommonModal';
import { MediumP, RegularP, RegularS1 } from '@/ui/text/variants';
import { PictureRow, pictureStyle } from './PictureRow';
import { usePick } from './usePick';

/**
 * Built on what `DogImage` accepts, so a change there reaches the callers of this sheet too.
 */
export type PickableDog = ComponentProps<typeof DogImage>['dog'] & {
  id: string;
  name?: string | null;
  /**
   * Null, missing or empty, the line is left out; ['Beagle', 'Collie'] reads "Beagle, Collie".
   */
  breeds?: readonly string[] | null;
};

export interface PickerDogsParams {
  dogs: readonly PickableDog[];
  onPress: (dog: PickableDog) => void;
}

export const PickerDogsModal = ({
  dogs,
  onPress,
  onModalHide,
}: PickerDogsParams & { onModalHide: () => void }) => {
  const { pick, sheet } = usePick(onPress, onModalHide);
  return (
    <CommonModal {...sheet} title="Select a dog">
      <ModalBody>
        <RegularP>Choose a dog to find playmates for them</RegularP>
        {dogs.map((dog) => (
          <PictureRow
            key={dog.id}
            picture={<DogImage dog={dog} style={pictureStyle} />}
            onPress={() => pick(dog)}
          >
            <MediumP>{dog.name}</MediumP>
            {!!dog.breeds?.length && <RegularS1>{dog.breeds.join(', ')}</RegularS1>}
          </PictureRow>
        ))}
      </ModalBody>
    </CommonModal>
  );
};
