import { View } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { TabRow } from '@/Components/TabRow';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { Colors, Metrics, Size } from '@/Themes';

const SEARCH_WIDTH = Size.width60;

const useStyles = getStylesHook({
  row: { flexDirection: 'row', alignItems: 'center', paddingBottom: 8, backgroundColor: Colors.white },
  tabs: { flex: 1 },
  search: { _width: SEARCH_WIDTH, height: 50 },
  searchIcon: { fontSize: 20 },
});

type Props = { index: number; onChangeTab: (index: number) => void };

const searchPosts = () => push(ROUTE_NAME.PROFILE_SEARCH_POST);

/** The ways in which the user's own posts are ordered. */
export const PostTabs = withMemo(({ index, onChangeTab }: Props) => {
  const { styles, dynamicColors } = useStyles();
  const routes = [
    { key: 'all', title: t('common.all') },
    { key: 'time', title: t('common.time') },
    { key: 'location', title: t('common.location') },
  ];
  return (
    <View style={styles.row}>
      <View style={styles.tabs}>
        <TabRow
          routes={routes}
          index={index}
          labelWidth={(Metrics.screenWidth - SEARCH_WIDTH) / 3}
          onPress={onChangeTab}
        />
      </View>
      <KivButton
        type={BUTTON_TYPE.ONLY_TEXT_SMALL}
        isOnlyIcon
        icon="search"
        iconStyle={styles.searchIcon}
        textColor={dynamicColors.black}
        hitSlop={0}
        style={styles.search}
        accessibilityLabel={t('community.search.title')}
        onPress={searchPosts}
      />
    </View>
  );
});
