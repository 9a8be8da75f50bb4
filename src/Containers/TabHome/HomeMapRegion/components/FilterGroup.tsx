/*
 * Lays two rows of controls over the map: the kinds of places on top, and below them the button
 * for the top list on the left with the saved and filter buttons on the right. It holds no state
 * of its own. What is active comes in through the props, and each press goes out through
 * onChangeMapType or onChangFilter, so the look changes only when the parent passes new values.
 */
import { View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import { KivButton } from '@/Components/KivButton';
import { ListCategory } from '@/Components/ListCategory';
import { LOCATION_KEY } from '@/Config/places';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Size, Styles } from '@/Themes';

import { LOCATION_MAP_FILTER, type MapType } from '../mapFilter';

/** Both rows; the buttons at the right edge go on below them. */
export const FILTERS_HEIGHT = Size.sizeWidth(96);

/** Lifts the buttons off the map. */
const LIFTED = {
  borderWidth: 0,
  shadowColor: Colors.black0,
  shadowOffset: { width: 0, height: 1 },
  shadowOpacity: 0.2,
  shadowRadius: 3,
  elevation: 3,
};

/**
 * `_fontSize` is used for the icons, while LIFTED is spread into the chips and buttons so that
 * they all cast the same shadow. `dot` is placed absolutely inside the View that wraps the filter
 * button, so it needs that wrapper to sit on the button's corner.
 */
const useStyles = getStylesHook({
  chip: LIFTED,
  icon: { _fontSize: Size.width18 },
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    paddingHorizontal: 10,
  },
  top: { ...LIFTED, height: 36, paddingVertical: 0 },
  topIcon: { _fontSize: Size.font22 },
  column: { rowGap: 12 },
  round: { ...LIFTED, ...Styles.square(44), paddingHorizontal: 0, paddingVertical: 0 },
  roundIcon: { _fontSize: Size.font22 },
  dot: {
    position: 'absolute',
    top: 8,
    right: 8,
    ...Styles.circle(9),
    backgroundColor: Colors.crimson,
  },
});

/** The kinds of places, one of which is on the map. */
const filterButtonsConfig = [
  { id: LOCATION_KEY.WHERE, title: 'common.site', iconName: 'pin-outline' },
  { id: LOCATION_KEY.STAY, title: 'common.hotel', iconName: 'buildings-outline' },
  { id: LOCATION_KEY.FOOD, title: 'common.restaurant', iconName: 'chef-hat-outline' },
  { id: LOCATION_KEY.DRINK, title: 'common.drink', iconName: 'tea-cup-outline' },
] as const;

type Props = {
  selectedMapType: MapType;
  onChangeMapType: (type: MapType) => void;
  /**
   * At most one filter is active at a time; undefined means that none of the three buttons is.
   */
  selectedFilter?: LOCATION_MAP_FILTER;
  /**
   * Called with the button's own filter even when that one is already active. Whether a second
   * press switches it off is for the receiver to decide.
   */
  onChangFilter: (filter: LOCATION_MAP_FILTER) => void;
  /** Places are limited by price or rating. */
  filtering: boolean;
};

/** Over the map: what it shows. */
export const FilterGroup = withMemo((props: Props) => {
  const { selectedMapType, onChangeMapType, selectedFilter, onChangFilter, filtering } = props;
  const { styles, dynamicColors } = useStyles();
  // Both flags are read from the same value, so they can't be true together. They also set
  // `aria-pressed`, which tells screen readers what the colours show.
  const isTop = selectedFilter === LOCATION_MAP_FILTER.TOP;
  const isSaved = selectedFilter === LOCATION_MAP_FILTER.BOOKMARK;
  // Shared by the two round buttons. As they show an icon without text, each adds its own
  // accessibilityLabel.
  const round = {
    type: BUTTON_TYPE.SOLID_SMALL,
    isOnlyIcon: true,
    style: styles.round,
    iconStyle: styles.roundIcon,
  };
  // With `box-none` the container and the row take no touches themselves, only their children do.
  // Without it the empty stretch between the left and right buttons would keep the map below from
  // being dragged.
  return (
    <Animated.View entering={FadeIn} pointerEvents="box-none">
      <ListCategory
        data={filterButtonsConfig}
        selectedId={selectedMapType}
        onChange={onChangeMapType}
        itemContainerStyle={styles.chip}
        iconStyle={styles.icon}
      />
      <View style={styles.row} pointerEvents="box-none">
        <KivButton
          type={BUTTON_TYPE.SOLID_SMALL}
          icon="pin-list"
          iconStyle={styles.topIcon}
          color={isTop ? Colors.azureRadiance : dynamicColors.white}
          textColor={isTop ? Colors.white : dynamicColors.black}
          aria-pressed={isTop}
          // A second press takes the first one back.
          isPreventDoubleClick={false}
          style={styles.top}
          onPress={() => onChangFilter(LOCATION_MAP_FILTER.TOP)}
        >
          {t('home.map.region.top.10.title')}
        </KivButton>
        <View style={styles.column}>
          <KivButton
            {...round}
            icon={isSaved ? 'bookmark' : 'bookmark-outline'}
            color={isSaved ? Colors.sunglow : dynamicColors.white}
            textColor={isSaved ? Colors.white : dynamicColors.black}
            aria-pressed={isSaved}
            isPreventDoubleClick={false}
            accessibilityLabel={t('common.saved')}
            onPress={() => onChangFilter(LOCATION_MAP_FILTER.BOOKMARK)}
          />
          <View>
            <KivButton
              {...round}
              icon={selectedFilter === LOCATION_MAP_FILTER.OTHER ? 'filter' : 'filter-outline'}
              color={dynamicColors.white}
              textColor={dynamicColors.black}
              accessibilityLabel={t('common.filter')}
              onPress={() => onChangFilter(LOCATION_MAP_FILTER.OTHER)}
            />
            {filtering && <View testID="filter-dot" style={styles.dot} pointerEvents="none" />}
          </View>
        </View>
      </View>
    </Animated.View>
  );
});
