import { useEffect, useImperativeHandle, useState, type Ref } from 'react';

import { lazyDialog } from '@/Components/lazyPart';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { RequireLoginModalRef } from '@/Navigation/service';

const Invitation = lazyDialog(() => import('./Invitation'));

/**
 * Invites guests to sign in. It is there from the start, so that no press is lost while the dialog itself is
 * still loading.
 */
export const RequireLoginModal = withMemo(({ ref }: { ref?: Ref<RequireLoginModalRef> }) => {
  const [isVisible, setModalVisible] = useState(false);
  const [wasShown, setWasShown] = useState(false);
  if (isVisible && !wasShown) setWasShown(true);
  const hideModal = () => setModalVisible(false);

  useImperativeHandle(
    ref,
    () => ({ showModal: () => setModalVisible(true), hideModal, setModalVisible }),
    [],
  );
  useEffect(() => {
    void Invitation.preload();
  }, []);

  if (!wasShown) return null;
  return <Invitation isVisible={isVisible} onCloseModal={hideModal} />;
});
