/*
 * Draws one line of a search: an icon in a circle, a name and, if there is one, an address below
 * it. Which icon and address appear follows from the hit alone, while the name can be given
 * separately.
 */
import { View } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { TABLE_NAME_ICON } from '@/Config/places';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { ServerHomeHit } from '@/Services/documents';
import { getFinalAddress } from '@/State/Location';
import { Colors, Size, Styles, TEXT_TYPE } from '@/Themes';

const useStyles = getStylesHook({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', columnGap: 12, minHeight: 52 },
  icon: { ...Styles.circle(32), ...Styles.contentCenter, backgroundColor: Colors.black005 },
  texts: { flex: 1 },
});

/**
 * The hit's own name stands in only when name is undefined; a null that is passed stays null and
 * shows no name.
 */
type Props = { hit?: ServerHomeHit; name?: string | null };

/** A place or region that was found; without one it is all of the country. */
export const HitText = withMemo(({ hit, name = hit?.name }: Props) => {
  const { styles, dynamicColors } = useStyles();
  // No hit gives the globe. A hit whose tableName is not in the table gives undefined here, and
  // the pin takes its place below.
  const icon = hit ? TABLE_NAME_ICON[hit.tableName as keyof typeof TABLE_NAME_ICON] : 'earth';
  const address = hit && getFinalAddress(hit);
  return (
    <View style={styles.row}>
      <View style={styles.icon}>
        <KivIcon name={icon ?? 'pin'} size={Size.width20} color={dynamicColors.black} />
      </View>
      <View style={styles.texts}>
        <KivText type={TEXT_TYPE.TITLE_1}>{name}</KivText>
        {!!address && (
          <KivText type={TEXT_TYPE.TIPS_2} color={Colors.gray} numberOfLines={1}>
            {address}
          </KivText>
        )}
      </View>
    </View>
  );
});
