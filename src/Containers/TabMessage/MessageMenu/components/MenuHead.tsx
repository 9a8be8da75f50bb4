/*
 * Draws the top of the menu: the avatar, the name, the member count of a group, and the round
 * buttons. A group offers adding members and choosing a picture; any other conversation offers the
 * other user's profile. Presses go to the handlers from useMenuRoutes, and what has no target is
 * disabled or not pressable.
 */
import { View } from 'react-native';

import { ConversationAvatar } from '@/Components/ConversationAvatar';
import { KivText } from '@/Components/KivText';
import { TouchableScale } from '@/Components/TouchableScale';
import { CONVERSATION_TYPE } from '@/Config/messages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Size, TEXT_TYPE } from '@/Themes';

import type { Props as MenuProps } from '..';
import type { useMenuRoutes } from '../useMenuRoutes';
import { useStyles } from '../MessageMenu.styles';
import { CircleButton } from './CircleButton';

/**
 * Kept outside the component, so that every render passes the same object.
 */
const COUNT_STYLE = { fontSize: Size.font18 };

type Props = Pick<MenuProps, 'conversation' | 'targetUser'> & { handlers: ReturnType<typeof useMenuRoutes> };

/** Whom the conversation is with. */
export const MenuHead = withMemo(({ conversation, targetUser, handlers }: Props) => {
  const { styles, dynamicColors } = useStyles();
  // False without a conversation, which is why the member count below can read
  // conversation.members with no further check. Missing members count as 0.
  const isGroup = conversation?.conversationType === CONVERSATION_TYPE.GROUP;
  // An empty string must fall through to the other user's avatar, hence || and not ??. If both are
  // empty there is nothing to view, and the avatar gets no onPress.
  const picture = conversation?.conversationAvatarTiny || targetUser?.avatar.urlTiny;
  // Made once for two frames: it is pressable if the other user has an id, and in a plain view
  // otherwise. While the target is not ready, a text says that the user is not available, whatever
  // the conversation is called.
  const name = (
    <KivText type={TEXT_TYPE.HEADING_4} numberOfLines={3} style={styles.nameText}>
      {conversation?.targetIsReady ? conversation.conversationName : t('common.user.not.available')}
    </KivText>
  );
  return (
    <>
      <ConversationAvatar
        conversation={conversation}
        size={Size.width80}
        textStyle={COUNT_STYLE}
        accessibilityLabel={t('user.view.avatar.lower')}
        onPress={picture ? handlers.ON_VIEW_AVATAR : undefined}
      />
      {targetUser?.id ? (
        <TouchableScale style={styles.name} onPress={handlers.ON_NAVIGATE_TO_OTHER_PROFILE}>
          {name}
        </TouchableScale>
      ) : (
        <View style={styles.name}>{name}</View>
      )}
      {isGroup && (
        <KivText type={TEXT_TYPE.BODY_2} color={dynamicColors.gray} style={styles.count}>
          {`${conversation.members?.length ?? 0} ${t('common.member')}`}
        </KivText>
      )}
      <View style={styles.buttons}>
        {isGroup ? (
          <>
            <CircleButton
              icon="add-friend"
              label={t('messenger.group.menu.add.member.label')}
              onPress={handlers.ON_NAVIGATE_TO_ADD_MEMBERS}
            />
            <CircleButton
              icon="camera"
              label={t('messenger.group.menu.change.cover.label')}
              onPress={handlers.ON_SELECT_GROUP_AVATAR}
            />
          </>
        ) : (
          <CircleButton
            icon="person"
            label={t('messenger.menu.profile.label')}
            disabled={!targetUser?.id}
            onPress={handlers.ON_NAVIGATE_TO_OTHER_PROFILE}
          />
        )}
      </View>
    </>
  );
});
