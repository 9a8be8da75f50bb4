import { View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

import { KivText } from '@/Components/KivText';
import { MessageAvatar } from '@/Components/MessageAvatar';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Size, Styles, TEXT_TYPE } from '@/Themes';

import { useStyles } from './styles';

type Typer = { id: number; avatarURL?: string };

const MOST_COUNTED = 9;
const SMALL = Styles.circle(Size.width13);
const SMALLEST = Styles.circle(Size.width12);

/** The people who are writing, in one circle. */
export const Typers = withMemo(({ typers }: { typers: readonly Typer[] }) => {
  const { styles, dynamicColors } = useStyles();
  const [first, second, third] = typers;
  if (!first) return null;
  if (!second)
    return (
      <MessageAvatar
        key="one"
        source={first.avatarURL ?? ''}
        style={Styles.circle(Size.width32)}
        entering={FadeIn}
        exiting={FadeOut}
      />
    );
  const avatar = ({ id, avatarURL }: Typer, size = SMALL) => (
    <MessageAvatar key={id} source={avatarURL ?? ''} style={size} />
  );
  return (
    <Animated.View
      key={third ? 'many' : 'two'}
      entering={FadeIn}
      exiting={FadeOut}
      style={[styles.group, !third && styles.pair]}
    >
      {third ? (
        <>
          <View style={[styles.smallDisc, styles.lifted]}>{avatar(first, SMALLEST)}</View>
          <View style={[styles.row, styles.lifted]}>
            <View style={styles.smallDisc}>{avatar(second, SMALLEST)}</View>
            <View style={[styles.smallDisc, styles.third]}>{avatar(third, SMALLEST)}</View>
          </View>
        </>
      ) : (
        <>
          <View style={styles.disc}>{avatar(first)}</View>
          <View style={[styles.disc, styles.second]}>{avatar(second)}</View>
        </>
      )}
      <View style={styles.count}>
        <KivText type={TEXT_TYPE.TIPS_2} color={dynamicColors.white}>
          {typers.length > MOST_COUNTED ? `+${MOST_COUNTED}` : String(typers.length)}
        </KivText>
      </View>
    </Animated.View>
  );
});
