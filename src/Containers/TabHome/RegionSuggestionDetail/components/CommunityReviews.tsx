import { useImperativeHandle, type Ref } from 'react';
import { View } from 'react-native';

import { KivText } from '@/Components/KivText';
import { ReviewList } from '@/Components/ReviewList';
import { LIST_MORE_HOME_REGION_TYPE } from '@/Config/homeRegion';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { usePages } from '@/HOOK/usePages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { StoreActions, StoreSelectors } from '@/State/Store';
import { TransportActions, TransportSelectors } from '@/State/Transport';
import { TEXT_TYPE } from '@/Themes';

import { useStyles } from '../RegionSuggestionDetail.styles';

export type CommunityReviewsRef = {
  /** The page around it is near its end. */
  loadMore: () => void;
};
type Props = { ref?: Ref<CommunityReviewsRef>; targetId: number; type: LIST_MORE_HOME_REGION_TYPE };

const OF_STORES = {
  selectRows: StoreSelectors.selectStoreReviewList,
  selectTotalNext: StoreSelectors.selectStoreReviewTotalNext,
  request: StoreActions.getStoreReviewListRequest,
};
const OF_TRANSPORTS = {
  selectRows: TransportSelectors.selectTransportReviewList,
  selectTotalNext: TransportSelectors.selectTransportReviewTotalNext,
  request: TransportActions.getTransportReviewListRequest,
};

/** What people say of a store or a transport, the newest first. */
export const CommunityReviews = withMemo(({ ref, targetId, type }: Props) => {
  const { styles } = useStyles();
  const dispatch = useAppDispatch();
  const { selectRows, selectTotalNext, request } =
    type === LIST_MORE_HOME_REGION_TYPE.STORE ? OF_STORES : OF_TRANSPORTS;
  const rows = useAppSelector(selectRows(targetId));
  const hasMore = useAppSelector(selectTotalNext(targetId)) > 0;
  const pages = usePages(
    {
      rows,
      hasMore,
      ask({ offset, callback }) {
        const page = offset > 0 ? { createdAtLt: rows.at(-1)?.createdAt } : { firstPage: true };
        dispatch(request({ id: targetId, ...page, callback }));
      },
    },
    [targetId, type],
  );
  useImperativeHandle(ref, () => ({ loadMore: pages.ON_LOAD_MORE }));
  return (
    <View style={styles.block}>
      <KivText type={TEXT_TYPE.HEADING_3} accessibilityRole="header" style={styles.title}>
        {t('common.community.reviews')}
      </KivText>
      <ReviewList pages={pages} />
    </View>
  );
});
