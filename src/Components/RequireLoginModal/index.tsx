import { lazy, Suspense, useEffect, useImperativeHandle, useState, type Ref } from 'react';

import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { RequireLoginModalRef } from '@/Navigation/service';

const loadInvitation = () => import('./Invitation');
const Invitation = lazy(loadInvitation);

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
    loadInvitation().catch(() => undefined);
  }, []);

  if (!wasShown) return null;
  return (
    <Suspense>
      <Invitation isVisible={isVisible} onClose={hideModal} />
    </Suspense>
  );
});

export default RequireLoginModal;
