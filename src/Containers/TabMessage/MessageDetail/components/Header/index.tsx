import { Image, Pressable, View } from 'react-native';

import { AnimatedBlurView } from '@/Components/AnimatedBlurView';
import { ConversationAvatar } from '@/Components/ConversationAvatar';
import { BackButton } from '@/Components/Header/BackButton';
import { KivText } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { goBack } from '@/Navigation/service';
import type { ConversationRecord } from '@/State/Message';
import { Images, Size, TEXT_TYPE } from '@/Themes';
import { dismissKeyboard } from '@/Utils/layout';

import { useStyles } from './styles';

type Props = {
  conversation?: ConversationRecord;
  /** Nobody knows yet whether there is one. */
  isUnknown: boolean;
  onPressAvatar: () => void;
};

const getTitle = (conversation: ConversationRecord | undefined, isUnknown: boolean) => {
  if (!conversation) return isUnknown ? '' : t('messenger.conversation.gone');
  return conversation.targetIsReady ? conversation.conversationName : t('common.user.not.available');
};

/** Who the conversation is with. */
export const Header = withMemo(({ conversation, isUnknown, onPressAvatar }: Props) => {
  const { styles, isDarkMode } = useStyles();
  return (
    <AnimatedBlurView intensity={isDarkMode ? 0 : 100} style={styles.bar}>
      {!isDarkMode && <View style={styles.layer} />}
      <Pressable accessible={false} tabIndex={-1} style={styles.row} onPress={dismissKeyboard}>
        <BackButton icon="back-outline" style={styles.back} onPress={goBack} />
        <View style={styles.title}>
          <KivText type={TEXT_TYPE.BUTTON_1} numberOfLines={1} accessibilityRole="header" style={styles.name}>
            {getTitle(conversation, isUnknown)}
          </KivText>
          {!!conversation?.label?.first1000 && (
            <Image source={Images.yellowTick} style={styles.tick} alt="" />
          )}
        </View>
        <ConversationAvatar
          conversation={conversation}
          size={Size.width35}
          showOnlineStatus={conversation?.isOnline}
          accessibilityLabel={t('common.menu')}
          onPress={conversation && onPressAvatar}
        />
      </Pressable>
    </AnimatedBlurView>
  );
});
