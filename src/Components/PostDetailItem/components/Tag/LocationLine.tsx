/*
 * Draws the line with the name of a post's place and a button to the map. The ids of the places
 * come from the text and the location together; the name opens the place itself, and the button
 * hands the ids to the map screen.
 */
import { useMemo } from 'react';
import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import type { PostLocation } from '@/State/Post';
import { Images, TEXT_TYPE } from '@/Themes';

import { getLocationIdFromContentAndTag } from '@/Components/PostDetailItem/formatters';
import { useStyles } from './styles';

type Props = { location?: PostLocation; content?: string };

/** The place of a post, and a map of all that it names. */
export function LocationLine({ location, content }: Props) {
  const { styles } = useStyles();
  // Splits the flag from the lists, so that the map route gets only ids by kind: a text with
  // whereId 7 and a location with whereId 9 give where [7, 9].
  const { hasLocationInContent, ...places } = useMemo(
    () => getLocationIdFromContentAndTag(content, location),
    [content, location],
  );
  const name = location?.name;
  // A mention alone is enough for the map button; a location with an id but no name shows nothing
  // by itself.
  if (!hasLocationInContent && !name) return null;

  return (
    <View style={styles.locationLine}>
      {name && (
        <>
          <KivText type={TEXT_TYPE.TAG} style={styles.word}>{`${t('create.post.at')}: `}</KivText>
          <KivText
            type={TEXT_TYPE.TAG}
            style={styles.place}
            accessibilityRole="link"
            onPress={() => push(ROUTE_NAME.LOCATION_DETAIL, { data: location })}
          >
            {name}
          </KivText>
        </>
      )}
      <ButtonPreventDoubleClick
        ignoreHitSlop
        style={styles.map}
        accessibilityLabel={t('common.see.map')}
        onPress={() => push(ROUTE_NAME.MAP_EXPERIENCE, places)}
      >
        <KivImage source={Images.map} resizeMode="contain" style={styles.mapPicture} />
      </ButtonPreventDoubleClick>
    </View>
  );
}
