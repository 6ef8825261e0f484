import { createElement, type PropsWithChildren, useCallback, useEffect, useState } from 'react';
import { graphqlClient } from '@/data/client/graphqlClient';
import { modalBodies } from './modalBodies';
import { type NamedModal, ShowModalContext } from './useShowModal';

/** Draws the one named modal that is open, over its children. */
export const MultiModalProvider = ({ children }: PropsWithChildren) => {
  const [{ modal, opened }, setSlot] = useState<{ modal?: NamedModal; opened: number }>({ opened: 0 });

  const showModal = useCallback(
    (next: NamedModal) =>
      setSlot((slot) => ({
        modal: next,
        // The same name again changes the open sheet's parameters only.
        opened: slot.modal?.name === next.name ? slot.opened : slot.opened + 1,
      })),
    [],
  );
  // A sheet that another one has replaced has nothing to release any more.
  const release = () => setSlot((slot) => (slot.opened === opened ? { opened } : slot));

  // No screen takes these sheets with it when its person goes.
  useEffect(() => graphqlClient.onClearStore(async () => setSlot(({ opened }) => ({ opened }))), []);

  const body = modal && modalBodies[modal.name];
  return (
    <ShowModalContext value={showModal}>
      {children}
      {body && createElement(body(), { ...modal.params, key: opened, onModalHide: release })}
    </ShowModalContext>
  );
};
