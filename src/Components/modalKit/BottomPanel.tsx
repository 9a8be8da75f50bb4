/*
 * Fits the shared `Modal` out as a sheet at the lower edge of the screen. It keeps no visibility
 * state of its own: the caller turns `isVisible` on, a downward swipe or a press on the backdrop
 * calls `onCloseModal`, and the sheet leaves once the caller turns `isVisible` off. A press inside
 * the panel that no child takes dismisses the keyboard instead.
 */
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { KeepClear } from '@/Components/KeepClear';
import { KivText } from '@/Components/KivText';
import { Modal, type ModalProps } from '@/Components/Modal';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Device, Metrics, Size, TEXT_TYPE } from '@/Themes';
import { dismissKeyboard } from '@/Utils/layout';

const useStyles = getStylesHook(() => ({
  place: { justifyContent: 'flex-end' },
  handle: {
    width: 39,
    height: 4,
    borderRadius: 8,
    alignSelf: 'center',
    marginVertical: 8,
    _backgroundColor: Colors.silver,
  },
  panel: {
    _width: Metrics.screenWidth,
    paddingTop: 16,
    _paddingBottom: Size.width20 + Device.BOTTOM_BAR_HEIGHT,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: Colors.white,
  },
  title: { alignSelf: 'center', marginBottom: 12 },
}));

/**
 * Only these three modal props are open to callers; animation, swipe and placement stay the same
 * for each panel.
 */
type Props = Pick<ModalProps, 'isVisible' | 'onModalWillShow' | 'onModalHide'> & {
  title: string;
  onCloseModal: () => void;
  children: ReactNode;
};

/** A titled panel that slides up from the bottom; a pull or a press beside it closes it. */
export function BottomPanel({ title, onCloseModal, children, ...modalProps }: Props) {
  const { styles } = useStyles();
  // The caller's props are spread first, so that the fixed settings after them win.
  return (
    <Modal
      {...modalProps}
      animationIn="slideInUp"
      animationOut="slideOutDown"
      avoidKeyboard
      swipeDirection="down"
      onSwipeComplete={onCloseModal}
      onBackdropPress={() => onCloseModal()}
      style={styles.place}
    >
      <Pressable accessible={false} tabIndex={-1} onPress={dismissKeyboard}>
        <View style={styles.handle} />
        <KeepClear style={styles.panel}>
          <KivText type={TEXT_TYPE.HEADING_3} accessibilityRole="header" style={styles.title}>
            {title}
          </KivText>
          {children}
        </KeepClear>
      </Pressable>
    </Modal>
  );
}
