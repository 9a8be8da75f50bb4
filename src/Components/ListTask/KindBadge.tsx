import { View, type StyleProp, type ViewStyle } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { getKeyLocation } from '@/State/Location';
import { Colors, Size, Styles } from '@/Themes';

const useStyles = getStylesHook({ badge: { ...Styles.circle(18), ...Styles.contentCenter } });

type Props = { place: Parameters<typeof getKeyLocation>[0]; style?: StyleProp<ViewStyle> };

/** The kind of a place, as a small round sign. */
export const KindBadge = withMemo(({ place, style }: Props) => {
  const { styles } = useStyles();
  const { icon } = getKeyLocation(place);
  return (
    <View style={[styles.badge, { backgroundColor: icon.color }, style]}>
      <KivIcon name={icon.name} size={Size.font10} color={Colors.white} />
    </View>
  );
});
