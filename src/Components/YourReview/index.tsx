import { View } from 'react-native';

import { KivText } from '@/Components/KivText';
import { useAppSelector } from '@/HOOK/useAppStore';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { PlaceIds } from '@/State/Location';
import { ProfileSelectors } from '@/State/Profile';
import { TEXT_TYPE } from '@/Themes';

/** One of the ids names what is reviewed. Give the block a `key` of it: another target begins a new review. */
export type YourReviewProps = PlaceIds & {
  transportId?: number | null;
  storeId?: number | null;
  eventId?: number | null;
  /** Leaves out the heading and the writer. */
  hideHeader?: boolean;
  /** Called once the review has been posted. */
  callbackSuccess?: () => void;
};

const useStyles = getStylesHook({ box: { alignItems: 'center', padding: 12, rowGap: 12 } });

/** Where the user rates a place and says something of it. */
export const YourReview = withMemo(({ hideHeader = false }: YourReviewProps) => {
  const { styles } = useStyles();
  const isSignedIn = useAppSelector(ProfileSelectors.selectLogged);
  return (
    <View style={styles.box}>
      {!hideHeader && <KivText type={TEXT_TYPE.HEADING_4}>{t('location.your.review')}</KivText>}
      {!isSignedIn && <KivText type={TEXT_TYPE.TITLE_1}>{t('common.you.do.not.login')}</KivText>}
    </View>
  );
});
