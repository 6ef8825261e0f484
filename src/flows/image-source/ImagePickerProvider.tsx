import { createContext, type PropsWithChildren, useCallback, useContext, useState } from 'react';
import { ImagePickerModal, type ImageSourceActions } from './ImagePickerModal';

const ImagePickerContext = createContext<(actions: ImageSourceActions) => void>(() => undefined);

/** Owns the sheet in which the user chooses where a picture or a file comes from. */
export const ImagePickerProvider = ({ children }: PropsWithChildren) => {
  const [actions, setActions] = useState<ImageSourceActions>();
  const [present, setPresent] = useState(false);
  const open = useCallback((chosenActions: ImageSourceActions) => {
    setActions(chosenActions);
    setPresent(true);
  }, []);

  return (
    <ImagePickerContext value={open}>
      {children}
      {actions && <ImagePickerModal {...actions} present={present} onClose={() => setPresent(false)} />}
    </ImagePickerContext>
  );
};

/** Opens the sheet; the actions that it is given do the picking. */
export const useImagePickerModal = () => useContext(ImagePickerContext);
