import { View } from 'react-native';

import { HeadedCardGrid } from '@/Components/CardGrid/HeadedCardGrid';
import { EmptyState } from '@/Components/EmptyState';
import { Header } from '@/Components/Header';
import { HeaderAction } from '@/Components/Header/HeaderAction';
import { KivButton } from '@/Components/KivButton';
import { KivInputSearch } from '@/Components/KivInputSearch';
import { ListCategory } from '@/Components/ListCategory';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Images, Size } from '@/Themes';

import { useChooseLocationForPlanLogic } from './ChooseLocationForPlan.logic';
import { KINDS } from './kinds';
import { Place } from './Place';
import { Timeline } from './Timeline';

const HEAD_HEIGHT = Size.width100 + Size.width70;
const TABS = KINDS.map(({ title }, id) => ({ id, title }));

const useStyles = getStylesHook({
  screen: { flex: 1, backgroundColor: Colors.white },
  done: { paddingHorizontal: 12 },
  tabs: { flexDirection: 'row', alignItems: 'center' },
  /** The row of chips brings the margin of the screen along. */
  kinds: { flex: 1, marginLeft: -12 },
  saved: { width: 44, height: 44, paddingHorizontal: 0, paddingVertical: 0 },
  savedIcon: { _fontSize: Size.font20 },
});

/** Where the user picks the places of each day of a plan. */
export const ChooseLocationForPlan = withMemo(() => {
  const { styles, dynamicColors } = useStyles();
  const { state, kind, chosen, pages, renderLeaveQuestion, handlers } = useChooseLocationForPlanLogic();
  const { index, isSearch, isBookmark, selectedDay } = state;
  const noneChosen = <EmptyState image={Images.pigInRequireLogin} text={t('plan.choose.location.empty')} />;
  return (
    <View style={styles.screen}>
      <Header
        title={t('contribute.choose.location')}
        iconBack="x-2"
        RightComponent={<HeaderAction onPress={handlers.ON_SUBMIT}>{t('common.done')}</HeaderAction>}
      />
      <HeadedCardGrid
        head={
          <>
            <Timeline />
            <KivInputSearch
              placeholder={t('search.region.placeholder')}
              onChangeText={handlers.ON_CHANGE_TEXT}
              onSubmitEditing={handlers.ON_SUBMIT_EDITING}
            />
            <View style={styles.tabs}>
              <View style={styles.kinds}>
                <ListCategory data={TABS} selectedId={index} onChange={handlers.ON_CHANGE_INDEX} />
              </View>
              <KivButton
                type={BUTTON_TYPE.ONLY_TEXT_SMALL}
                isOnlyIcon
                icon="bookmark"
                textColor={isBookmark ? Colors.sunglow : dynamicColors.black}
                iconStyle={styles.savedIcon}
                style={styles.saved}
                accessibilityLabel={t('common.saved')}
                accessibilityState={{ selected: isBookmark }}
                onPress={handlers.ON_PRESS_BOOKMARK}
              />
            </View>
          </>
        }
        headHeight={HEAD_HEIGHT}
        renderCard={(place) => <Place place={place} />}
        {...(isSearch
          ? { listKey: kind.key, pages, isSearch }
          : { listKey: `${kind.key} ${selectedDay}`, data: chosen, ListEmptyComponent: noneChosen })}
      />
      {renderLeaveQuestion()}
    </View>
  );
});
