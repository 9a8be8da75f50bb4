import { Modal } from '@/Components/Modal';
import { withMemo } from '@/HOOK/wrappers/withMemo';

import { ShareForm } from './ShareForm';
import type { ModalShareViewProps } from './types';

export const ModalShareView = withMemo((props: ModalShareViewProps) => (
  <Modal
    isVisible={props.isVisible}
    animationIn="slideInUp"
    animationOut="slideOutDown"
    avoidKeyboard
    style={{ justifyContent: 'flex-end' }}
    onBackdropPress={() => props.onModalHide()}
  >
    <ShareForm {...props} />
  </Modal>
));
