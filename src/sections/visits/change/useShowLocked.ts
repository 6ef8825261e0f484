import { ModalsName } from '@/flows/named-modals/ModalsName';
import { useShowModal } from '@/flows/named-modals/useShowModal';

/** Answers a press on what can't be changed any more. */
export const useShowLocked = () => {
  const { showModal } = useShowModal();
  return () =>
    showModal({
      name: ModalsName.TextButton,
      params: { title: 'Modify booking', text: 'This field is no longer editable.' },
    });
};
