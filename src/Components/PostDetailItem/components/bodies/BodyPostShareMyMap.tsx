/*
 * Renders a post that shares a map of visited places: the text, then the picture with visit counts
 * over its left side and a button in the lower right corner. The counters fill the overlay, and
 * the whole metadata goes through formatDataMyMap when the button is pressed. Turning showMedia
 * off removes the picture together with the counts and the button.
 */
import { View } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { LOCATION_KEY } from '@/Config/places';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { getIconLocation } from '@/State/Location';
import type { MediaRecord } from '@/State/Post';
import { Colors, Images, Size, TEXT_TYPE } from '@/Themes';
import { isPlural } from '@/Utils/textFormat';

import { formatDataMyMap, type MyMapMetadata } from '@/Components/PostDetailItem/myMap';
import type { OnPressMedia } from '@/Components/PostDetailItem/types';
import { ContentPost } from './ContentPost';
import { MediaBlock } from './MediaBlock';
import { useStyles } from './styles';

type BodyPostShareMyMapProps = {
  content?: string;
  medias?: MediaRecord[];
  metadataPost?: MyMapMetadata;
  creatorId?: number;
  showMedia?: boolean;
  onPressMedia?: OnPressMedia;
};

/**
 * The kinds in the order of their rows, top to bottom; each key reads its counter as it is and
 * picks its icon in capitals, so 'where' becomes 'WHERE'.
 */
const COUNTERS = [LOCATION_KEY.WHERE, LOCATION_KEY.FOOD, LOCATION_KEY.DRINK, LOCATION_KEY.STAY];

/** The map of the places that somebody has been to: its picture with the numbers over it. */
export const BodyPostShareMyMap = withMemo((props: BodyPostShareMyMapProps) => {
  const { content, medias = [], metadataPost = {}, creatorId, showMedia = true, onPressMedia } = props;
  const { styles, dynamicColors } = useStyles();
  const { myLocationCounter = {} } = metadataPost;
  // Formats the metadata on the press and not on each render. userId stands after the spread, so
  // the post's creator wins over a field of that name.
  const openMap = () => push(ROUTE_NAME.MAP_SHARE, { ...formatDataMyMap(metadataPost), userId: creatorId });

  // The overlay ignores touches, so a press on a number still reaches the picture below. The View
  // gets its height from the media block, since the rest is positioned absolutely.
  return (
    <>
      <ContentPost content={content} hideBackground />
      {showMedia && (
        <View>
          <MediaBlock medias={medias} onPressMedia={onPressMedia} />
          <View style={styles.visits} pointerEvents="none">
            {COUNTERS.map((key) => {
              const { name, color } = getIconLocation(key.toUpperCase());
              return (
                <View key={key} style={styles.visit}>
                  <View style={[styles.visitKind, { backgroundColor: color }]}>
                    <KivIcon name={name} size={Size.width16} color={Colors.white} />
                  </View>
                  <KivText type={TEXT_TYPE.BUTTON_2} style={styles.visitCount}>
                    {myLocationCounter[key]}
                  </KivText>
                </View>
              );
            })}
            <View style={styles.countries}>
              <KivText type={TEXT_TYPE.BUTTON_2} color={Colors.white}>
                {isPlural(myLocationCounter.countCountry, t('common.country'), t('common.countries'))}
              </KivText>
            </View>
          </View>
          <KivButton
            type={BUTTON_TYPE.OUTLINE_SMALL}
            icon={Images.map}
            color={dynamicColors.azureRadiance}
            style={styles.seeMap}
            onPress={openMap}
          >
            {t('common.see.map')}
          </KivButton>
        </View>
      )}
    </>
  );
});
