import { View } from 'react-native';

import { KivText } from '@/Components/KivText';
import { Modal } from '@/Components/Modal';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { t } from '@/Locales';
import type { PostRecord } from '@/State/Post';
import { Colors, TEXT_TYPE } from '@/Themes';

const useStyles = getStylesHook({
  bottom: { justifyContent: 'flex-end' },
  sheet: {
    width: '100%',
    rowGap: 8,
    padding: 24,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.white,
  },
});

export type ModalShareProps = {
  isVisible: boolean;
  onModalHide: () => void;
  dataPost: Pick<PostRecord, 'content' | 'creator' | 'postType' | 'sourcePost'> & {
    date?: string;
    postId: number;
    media?: PostRecord['mediaContents'][number];
  };
};

/** Holds the place of the sheet that shares a post, and shows which post it was given. */
export default function ModalShare({ isVisible, onModalHide, dataPost }: ModalShareProps) {
  const { styles } = useStyles();
  const { postId, creator, content } = dataPost;
  return (
    <Modal
      isVisible={isVisible}
      animationIn="slideInUp"
      animationOut="slideOutDown"
      style={styles.bottom}
      onBackdropPress={() => onModalHide()}
    >
      <View style={styles.sheet}>
        <KivText type={TEXT_TYPE.HEADING_3}>{`${t('common.share')} ${postId}`}</KivText>
        <KivText type={TEXT_TYPE.TITLE_1}>{creator.name}</KivText>
        <KivText numberOfLines={3}>{content}</KivText>
      </View>
    </Modal>
  );
}
