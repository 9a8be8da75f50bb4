import { View, type StyleProp, type ViewStyle } from 'react-native';

import { BookmarkButton } from '@/Components/BookmarkButton';
import { KivText } from '@/Components/KivText';
import { MediaLayout } from '@/Components/MediaLayout';
import { MentionText } from '@/Components/MentionText';
import { ReviewPoint } from '@/Components/ReviewPoint';
import { VisitedButton } from '@/Components/VisitedButton';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { LocationRecord } from '@/State/Location';
import { TEXT_TYPE } from '@/Themes';
import { getPriceText } from '@/Utils/prices';

export type LocationInformationProps = {
  data?: LocationRecord;
  /** False leaves out the buttons to check in and to save. */
  showAction?: boolean;
  onPressAddress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

const useStyles = getStylesHook({ texts: { padding: 12, rowGap: 8 } });

/** All that is told of a place. */
export const LocationInformation = withMemo((props: LocationInformationProps) => {
  const { data = {}, showAction = true, onPressAddress, containerStyle } = props;
  const { styles } = useStyles();
  const { whereId, drinkId, foodId, stayId, spaId } = data;
  const ids = { whereId, drinkId, foodId, stayId, spaId };
  return (
    <View style={containerStyle}>
      <MediaLayout mediaList={data.mediaContents} />
      <View style={styles.texts}>
        {showAction && (
          <>
            <VisitedButton {...ids} isActive={data.isVisited} />
            <BookmarkButton {...ids} isActive={data.isSaved} />
          </>
        )}
        <KivText type={TEXT_TYPE.HEADING_3}>{data.name}</KivText>
        <ReviewPoint averagePoint={data.averagePoint} totalReview={data.totalReview} />
        <KivText onPress={onPressAddress}>{`${t('common.address')}: ${data.address ?? ''}`}</KivText>
        <KivText>{getPriceText(data)}</KivText>
        {!!data.description && <MentionText content={data.description} numberOfLines={3} />}
      </View>
    </View>
  );
});
