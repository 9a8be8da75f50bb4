import { useEffect } from 'react';
import { Pressable, ScrollView, View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivText } from '@/Components/KivText';
import { Loading } from '@/Components/Loading';
import { PagesFailure } from '@/Components/PagedList/PagesFailure';
import { ShadowView } from '@/Components/ShadowView';
import { usePages } from '@/HOOK/usePages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

import type { Props as ScreenProps } from '..';
import { useStyles } from '../CreateGoods.styles';
import type { Province } from '../useProvince';

type Props = Pick<ScreenProps, 'regionList' | 'searchRegional' | 'resetRegionList'> & { province: Province };

/** The provinces and cities that fit the text, over the rest of the form. A press beside them closes it. */
export const ProvinceList = withMemo((props: Props) => {
  const { province, regionList, searchRegional, resetRegionList } = props;
  const { styles } = useStyles();
  const { q, top, ON_CHOOSE, ON_CLOSE } = province;
  const pages = usePages(
    { rows: regionList, hasMore: false, ask: ({ callback }) => searchRegional({ q, callback }) },
    [q],
  );
  // The next text begins without what fitted this one.
  useEffect(() => () => void resetRegionList(), [resetRegionList]);
  const isEmpty = pages.rows.length === 0 && !pages.isLoading && !pages.hasFailed;
  return (
    <View style={[styles.layer, { top }]}>
      <Pressable
        style={styles.outside}
        accessibilityRole="button"
        accessibilityLabel={t('common.close')}
        onPress={ON_CLOSE}
      />
      <ShadowView style={styles.list}>
        <ScrollView keyboardShouldPersistTaps="handled" nestedScrollEnabled>
          {pages.rows.map((area) => (
            <ButtonPreventDoubleClick
              key={area.id}
              ignoreHitSlop
              style={styles.area}
              onPress={() => ON_CHOOSE(area)}
            >
              <KivText>{area.name}</KivText>
            </ButtonPreventDoubleClick>
          ))}
          {isEmpty && <KivText style={styles.noArea}>{t('common.not.found')}</KivText>}
          {pages.hasFailed && <PagesFailure isOffline={pages.isOffline} onRetry={pages.ON_RETRY} />}
          <Loading isLoading={pages.isLoading} style={styles.loading} />
        </ScrollView>
      </ShadowView>
    </View>
  );
});
