import { View } from 'react-native';
import Animated, { LinearTransition, SlideInLeft, ZoomIn, ZoomOut } from 'react-native-reanimated';

import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { MessageAvatar } from '@/Components/MessageAvatar';
import { Sideways } from '@/Components/Sideways';
import { TouchableScale } from '@/Components/TouchableScale';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Size, Styles, TEXT_TYPE } from '@/Themes';
import { isPlural } from '@/Utils/textFormat';

const useStyles = getStylesHook({
  count: { marginHorizontal: 12, marginVertical: 8 },
  strip: { flexDirection: 'row', paddingHorizontal: 12, paddingBottom: 8 },
  chip: {
    ...Styles.circle(50),
    ...Styles.contentCenter,
    marginRight: 8,
    backgroundColor: Colors.azureRadiance02,
  },
  avatar: Styles.circle(48),
  remove: {
    ...Styles.circle(16),
    ...Styles.contentCenter,
    position: 'absolute',
    right: 0,
    bottom: 0,
    _backgroundColor: Colors.crimson,
  },
});

export type ChosenUser = { id: number; name?: string | null; avatarUrl?: string | null };

type Props = { users: readonly ChosenUser[]; total: number; onRemove: (id: number) => void };

/** Those who were chosen, the last one first. A press takes one back. */
export const ChosenUsers = withMemo(({ users, total, onRemove }: Props) => {
  const { styles } = useStyles();
  if (users.length === 0) return null;
  return (
    <Animated.View entering={SlideInLeft}>
      <KivText type={TEXT_TYPE.TIPS_2} style={styles.count}>
        {/* Before the first answer nobody knows how many there are. */}
        {total ? `${users.length} ${t('common.of')} ${isPlural(total, t('common.contact'))}` : ' '}
      </KivText>
      <Sideways>
        <Animated.ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.strip}
        >
          {users.map(({ id, name, avatarUrl }) => (
            <Animated.View key={id} entering={ZoomIn} exiting={ZoomOut} layout={LinearTransition}>
              <TouchableScale
                style={styles.chip}
                accessibilityLabel={`${t('common.delete')} ${name ?? ''}`.trim()}
                onPress={() => onRemove(id)}
              >
                <MessageAvatar source={avatarUrl} style={styles.avatar} />
                <View style={styles.remove}>
                  <KivIcon name="x-2" size={Size.width8} color={Colors.white} />
                </View>
              </TouchableScale>
            </Animated.View>
          ))}
        </Animated.ScrollView>
      </Sideways>
    </Animated.View>
  );
});
