/*
 * Draws one found user as a row that slides in, with avatar, name and counts in one pressable area
 * and a button for writing beside it. The actions and the loading flag come from useUserCardLogic,
 * and isOwner, which hides the button on the user's own card, arrives as a prop. The inner views
 * are closed to touches and screen readers, because the pressable area takes the presses and
 * speaks for them with a single label.
 */
import { useState } from 'react';
import { View } from 'react-native';
import Animated, { FadeInRight } from 'react-native-reanimated';

import { Avatar } from '@/Components/Avatar';
import { KivButton } from '@/Components/KivButton';
import { KivText } from '@/Components/KivText';
import { NameBadge } from '@/Components/NameBadge';
import { TouchableScale } from '@/Components/TouchableScale';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, TEXT_TYPE } from '@/Themes';
import { getEnteringDelay } from '@/Utils/enteringDelay';
import { isPlural } from '@/Utils/textFormat';

import type { Props } from '.';
import { useStyles } from './styles';
import { useUserCardLogic } from './UserCard.logic';

export const UserCard = withMemo((props: Props) => {
  const { user, isOwner } = props;
  const { styles } = useStyles();
  const { state, handlers } = useUserCardLogic(props);
  // Built by a lazy initialiser, so once per mounted card: a later change of indexAnimation
  // neither makes a new animation nor alters the delay.
  const [entering] = useState(() => FadeInRight.delay(getEnteringDelay(user.indexAnimation)));
  // Worked out ahead of the markup because both counts are used twice, in the visible text and in
  // the spoken label.
  const followers = isPlural(user.totalFollower, t('common.follower').toLowerCase());
  const posts = isPlural(user.totalPost, t('common.post').toLowerCase());
  return (
    <Animated.View entering={entering} style={styles.row}>
      <TouchableScale
        hitSlop={0}
        style={styles.user}
        accessibilityLabel={[user.name, followers, posts].join(', ')}
        onPress={handlers.ON_PRESS}
      >
        <View pointerEvents="none" aria-hidden>
          <Avatar avatar={user.avatar} size={53} disabled />
        </View>
        <View style={styles.texts} pointerEvents="none" aria-hidden>
          <NameBadge
            name={user.name ?? ''}
            userLabel={user.label}
            typeText={TEXT_TYPE.BUTTON_1}
            numberOfLines={2}
            disabled
          />
          <KivText type={TEXT_TYPE.BODY_2} color={Colors.gray}>
            {followers}
          </KivText>
          <KivText type={TEXT_TYPE.BODY_2} color={Colors.gray}>
            {posts}
          </KivText>
        </View>
      </TouchableScale>
      {!isOwner && (
        <KivButton type={BUTTON_TYPE.SOLID_SMALL} loading={state.isOpeningChat} onPress={handlers.ON_INBOX}>
          {t('common.inbox')}
        </KivButton>
      )}
    </Animated.View>
  );
});
