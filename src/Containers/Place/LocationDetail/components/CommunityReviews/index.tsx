import { useImperativeHandle, useState, type Ref } from 'react';
import { View } from 'react-native';

import { KivText } from '@/Components/KivText';
import { ReviewList } from '@/Components/ReviewList';
import { TabRow } from '@/Components/TabRow';
import type { MAIN_LOCATION_TYPE } from '@/Config/places';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { TEXT_TYPE } from '@/Themes';

import { useReviewPages } from './useReviewPages';

export type CommunityReviewsRef = {
  /** The page around it is near its end. */
  loadMore: () => void;
};
type Props = { ref?: Ref<CommunityReviewsRef>; locationId: number; locationType: MAIN_LOCATION_TYPE };

const useStyles = getStylesHook({
  title: { marginTop: 24, textAlign: 'center' },
  hidden: { display: 'none' },
});

/** What people say of the place: everybody, or those who were there. */
export const CommunityReviews = withMemo(({ ref, ...place }: Props) => {
  const { styles } = useStyles();
  const [index, setIndex] = useState(0);
  const tabs = [
    { key: 'all', title: t('common.all'), pages: useReviewPages(place) },
    {
      key: 'arrived',
      title: t('common.user.has.arrived'),
      pages: useReviewPages({ ...place, hasCheckIn: true }),
    },
  ];
  useImperativeHandle(ref, () => ({ loadMore: () => tabs[index]?.pages.ON_LOAD_MORE() }));
  return (
    <View>
      <KivText type={TEXT_TYPE.HEADING_4} accessibilityRole="header" style={styles.title}>
        {t('common.community.reviews')}
      </KivText>
      <TabRow routes={tabs} index={index} onPress={setIndex} />
      {tabs.map(({ key, pages }, position) => (
        <ReviewList key={key} pages={pages} containerStyle={position !== index && styles.hidden} />
      ))}
    </View>
  );
});
