import { useScrollToTop } from '@react-navigation/native';
import { useRef, type ComponentType, type ReactElement } from 'react';
import { View, type FlatList, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

import { ButtonNotification } from '@/Components/ButtonNotification';
import { KivImage } from '@/Components/KivImage';
import { KivList } from '@/Components/KivList';
import { LanguageMenuTooltip } from '@/Components/LanguageMenuTooltip';
import { PagesFailure } from '@/Components/PagedList/PagesFailure';
import { useScrollToggleTabBarBottom } from '@/HOOK/useScrollToggleTabBarBottom';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Images, Metrics } from '@/Themes';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';
import { HeaderOverlay } from './HeaderOverlay';
import { HomeNavigator } from './HomeNavigator';
import { DishesMustTry } from './sections/DishesMustTry';
import { FamousDestination } from './sections/FamousDestination';
import { FavoriteDestination } from './sections/FavoriteDestination';
import { InterestingExperience } from './sections/InterestingExperience';
import { PlacesMustStay } from './sections/PlacesMustStay';
import { PlanFascinating } from './sections/PlanFascinating';
import { useStyles } from './TabHome.styles';
import { useHomeSections } from './useHomeSections';

type Part = { id: string; View?: ComponentType };
const HEAD: Part[] = [{ id: 'band' }, { id: 'search' }, { id: 'ways', View: HomeNavigator }];
const SECTIONS: Part[] = [
  { id: 'famous', View: FamousDestination },
  { id: 'favorite', View: FavoriteDestination },
  { id: 'stays', View: PlacesMustStay },
  { id: 'dishes', View: DishesMustTry },
  { id: 'experiences', View: InterestingExperience },
  { id: 'plans', View: PlanFascinating },
];

/** The first page of the app: where to go. */
export const TabHome = withMemo((props: Props) => {
  const { logged, language, refreshing, changeLanguage, refreshHome } = props;
  const { styles } = useStyles();
  const { gaps, hasFailed, isOffline, ON_RETRY } = useHomeSections(props);
  const { toggleTabBarBottomHandlers } = useScrollToggleTabBarBottom();
  const list = useRef<FlatList<Part>>(null);
  useScrollToTop(list);

  const offset = useSharedValue(0);
  // The picture goes with the page, and grows when the page is pulled down.
  const pictureStyle = useAnimatedStyle(() => {
    const y = offset.get();
    return { transform: [{ translateY: y > 0 ? -y : 0 }, { scale: y > 0 ? 1 : 1 - y / 50 }] };
  });
  const follow = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.set(event.nativeEvent.contentOffset.y);
    toggleTabBarBottomHandlers.ON_SCROLL(event);
  };

  const special: Record<string, ReactElement> = {
    band: (
      <View style={styles.band}>
        <View style={styles.menu}>
          {logged ? (
            <ButtonNotification />
          ) : (
            <LanguageMenuTooltip hideLabel value={language} onChangeLanguage={changeLanguage} />
          )}
        </View>
      </View>
    ),
    search: <HeaderOverlay scrollViewOffsetY={offset} />,
  };
  const failure = <PagesFailure isOffline={isOffline} onRetry={ON_RETRY} />;
  return (
    <View style={styles.screen}>
      <Animated.View style={[styles.picture, pictureStyle]}>
        <KivImage source={Images.bgHome} style={styles.fill} />
      </Animated.View>
      <KivList
        ref={list}
        data={hasFailed ? HEAD : [...HEAD, ...SECTIONS]}
        extraData={[logged, language, isOffline, ...gaps]}
        renderItem={({ item: { id, View: Section } }) =>
          Section ? (
            <>
              <Section />
              {gaps.includes(id) && failure}
            </>
          ) : (
            (special[id] ?? null)
          )
        }
        stickyHeaderIndices={[1]}
        isAnimatedList={false}
        // The sections are few: one that was unmounted would ask for its data and be animated again.
        removeClippedSubviews={false}
        windowSize={21}
        initialNumToRender={4}
        ListFooterComponent={hasFailed ? failure : null}
        onScroll={follow}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        refreshing={refreshing}
        onRefresh={() => !refreshing && refreshHome({ callback: tellFailure })}
        progressViewOffset={Metrics.statusBarHeight}
        contentContainerStyle={styles.content}
      />
    </View>
  );
});
