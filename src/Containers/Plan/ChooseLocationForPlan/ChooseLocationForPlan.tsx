import { View } from 'react-native';

import { CardGrid } from '@/Components/CardGrid';
import { useCollapsingHead } from '@/Components/CardGrid/useCollapsingHead';
import { EmptyState } from '@/Components/EmptyState';
import { Header } from '@/Components/Header';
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
  list: { flex: 1, overflow: 'hidden' },
  done: { paddingHorizontal: 12 },
  tabs: { flexDirection: 'row', alignItems: 'center' },
  kinds: { flex: 1 },
  saved: { width: 44, height: 44, paddingHorizontal: 0, paddingVertical: 0 },
  savedIcon: { _fontSize: Size.font20 },
});

/** Where the user picks the places of each day of a plan. */
export const ChooseLocationForPlan = withMemo(() => {
  const { styles, dynamicColors } = useStyles();
  const { state, kind, chosen, pages, handlers } = useChooseLocationForPlanLogic();
  const { index, isSearch, isBookmark, selectedDay } = state;
  const { renderHead, listProps } = useCollapsingHead(HEAD_HEIGHT);
  return (
    <View style={styles.screen}>
      <Header
        title={t('contribute.choose.location')}
        iconBack="x-2"
        RightComponent={
          <KivButton type={BUTTON_TYPE.ONLY_TEXT_SMALL} style={styles.done} onPress={handlers.ON_SUBMIT}>
            {t('common.done')}
          </KivButton>
        }
      />
      <View style={styles.list}>
        {renderHead(
          <>
            <Timeline />
            <KivInputSearch
              placeholder={t('search.region.placeholder')}
              returnKeyType="search"
              autoCorrect={false}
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
          </>,
        )}
        {isSearch ? (
          <CardGrid
            key={kind.key}
            {...listProps}
            pages={pages}
            isSearch
            renderCard={(place) => <Place place={place} />}
          />
        ) : (
          <CardGrid
            key={`${kind.key} ${selectedDay}`}
            {...listProps}
            data={chosen}
            renderCard={(place) => <Place place={place} />}
            ListEmptyComponent={
              <EmptyState image={Images.pigInRequireLogin} text={t('plan.choose.location.empty')} />
            }
          />
        )}
      </View>
    </View>
  );
});
