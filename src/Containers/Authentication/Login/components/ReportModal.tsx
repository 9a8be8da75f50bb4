/*
 * Puts `UnblockForm` into a modal, which takes `isVisible` and `onModalHide` for itself; the other
 * props pass on to the form. The modal's backdrop handler and the form's back button share
 * `onClosePressed`.
 */
import { Modal } from '@/Components/Modal';
import { withMemo } from '@/HOOK/wrappers/withMemo';

import { UnblockForm, type UnblockFormProps } from './UnblockForm';

type Props = UnblockFormProps & { isVisible: boolean; onModalHide: () => void };

/** The request to unblock an account, full screen. */
export const ReportModal = withMemo(({ isVisible, onModalHide, ...form }: Props) => (
  <Modal
    isVisible={isVisible}
    onBackdropPress={() => form.onClosePressed()}
    backdropDisabled
    onModalHide={onModalHide}
  >
    <UnblockForm {...form} />
  </Modal>
));
