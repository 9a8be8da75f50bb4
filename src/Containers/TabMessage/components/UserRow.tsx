import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { MessageAvatar } from '@/Components/MessageAvatar';
import { RadioButton } from '@/Components/RadioButton';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Colors, Images, Styles, TEXT_TYPE } from '@/Themes';

const useStyles = getStylesHook({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12, paddingVertical: 8 },
  selected: { backgroundColor: Colors.solitude },
  ring: { ...Styles.circle(50), ...Styles.contentCenter, backgroundColor: Colors.azureRadiance02 },
  avatar: Styles.circle(46),
  names: { flex: 1, flexDirection: 'row', alignItems: 'center', columnGap: 6, marginHorizontal: 12 },
  name: { flexShrink: 1 },
  tick: { width: 20, height: 20 },
  smallRing: { ...Styles.circle(33), ...Styles.contentCenter, backgroundColor: Colors.silver },
  smallAvatar: Styles.circle(33),
});

export type UserRowProps = {
  name?: string | null;
  avatar?: string | null;
  /** In place of the avatar, such as that of a group. */
  picture?: ReactNode;
  isOnline?: boolean;
  /** Marks one of the first thousand users. */
  hasTick?: boolean;
  isSelected?: boolean;
  /** For lists to choose from: draws the mark at the end. */
  isChosen?: boolean;
  /** The smaller look that sheets use. */
  isSmall?: boolean;
  onPress?: () => void;
  /** Stands at the end of the row. */
  children?: ReactNode;
};

/** A person in the lists of the chat. */
export const UserRow = withMemo((props: UserRowProps) => {
  const { styles } = useStyles();
  const { name, avatar, isOnline, hasTick, isSelected, isChosen, isSmall, onPress, children } = props;
  const box = [styles.row, isSelected && styles.selected];
  const content = (
    <>
      {props.picture ?? (
        <View style={isSmall ? styles.smallRing : styles.ring}>
          <MessageAvatar
            source={avatar}
            style={isSmall ? styles.smallAvatar : styles.avatar}
            showOnlineStatus={isOnline}
          />
        </View>
      )}
      <View style={styles.names}>
        <KivText type={isSmall ? TEXT_TYPE.BODY_1 : TEXT_TYPE.TITLE_1} numberOfLines={2} style={styles.name}>
          {name}
        </KivText>
        {hasTick && <KivImage source={Images.yellowTick} style={styles.tick} />}
      </View>
      {children}
      {isChosen !== undefined && <RadioButton selected={isChosen} />}
    </>
  );
  // A button that is off would count what stands in it as off too.
  if (!onPress) return <View style={box}>{content}</View>;
  return (
    <ButtonPreventDoubleClick
      ignoreHitSlop
      style={box}
      accessibilityRole={isChosen === undefined ? 'button' : 'checkbox'}
      aria-checked={isChosen}
      onPress={onPress}
    >
      {content}
    </ButtonPreventDoubleClick>
  );
});
