/*
 * Draws one row per kind of contribution from a fixed table, with the count read straight from the
 * store. A press opens the list of that kind, handing over the type and the label of the row.
 */
import { FadeIn } from 'react-native-reanimated';

import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { TouchableRipple } from '@/Components/TouchableRipple';
import { CONTRIBUTE_TYPE } from '@/Config/community';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { ContributeSelectors } from '@/State/Contribute';
import { Colors, getTextColor, Size, TEXT_TYPE } from '@/Themes';

import { useStyles } from '../TabContribute.styles';

/**
 * The order here is the order on screen. Labels are translation keys, not texts, because the table
 * is built once at module load while t runs at each render. The const assertion keeps each total a
 * literal name, which is what lets it index the statistic with type checking.
 */
const KINDS = [
  {
    type: CONTRIBUTE_TYPE.WHERE,
    icon: 'map',
    label: 'location.type.tourist.destination',
    color: Colors.deepSea,
    total: 'totalWhere',
  },
  {
    type: CONTRIBUTE_TYPE.FOOD,
    icon: 'chef-hat',
    label: 'location.type.food',
    color: Colors.crimson,
    total: 'totalFood',
  },
  {
    type: CONTRIBUTE_TYPE.DRINK,
    icon: 'tea-cup',
    label: 'location.type.drink',
    color: Colors.lima,
    total: 'totalDrink',
  },
  {
    type: CONTRIBUTE_TYPE.STAY,
    icon: 'buildings',
    label: 'location.type.stay',
    color: Colors.sunglow,
    total: 'totalStay',
  },
  {
    type: CONTRIBUTE_TYPE.POST,
    icon: 'pen-edit',
    label: 'contribute.location.review',
    color: Colors.azureRadiance,
    total: 'totalPost',
  },
  {
    type: CONTRIBUTE_TYPE.GOODS,
    icon: 'price',
    label: 'contribute.item.price',
    color: Colors.azureRadiance,
    total: 'totalGoods',
  },
] as const;

/** How much of each kind there is; each row leads to its list. */
export const ContributeStatistic = withMemo(() => {
  const { styles, isDarkMode } = useStyles();
  const statistic = useAppSelector(ContributeSelectors.selectContributeStatistic);
  // A count that is missing or null reads as 0, both in the row and in its accessibility label.
  // The dividing line is a top border, so the row at index 0 goes without it. The label is pushed
  // as a key, and the next screen translates it for its title. Only azureRadiance, used by the
  // post and goods rows, is adapted to dark mode through getTextColor; the other colours are used
  // as they stand.
  return KINDS.map(({ type, icon, label, color, total }, index) => (
    <TouchableRipple
      key={type}
      entering={FadeIn}
      accessibilityLabel={`${t(label)}, ${statistic[total] ?? 0}`}
      style={[styles.kind, index > 0 && styles.line]}
      onPress={() => push(ROUTE_NAME.CONTRIBUTE_BY_TYPE, { label, type })}
    >
      <KivIcon
        name={icon}
        size={Size.width20}
        color={color === Colors.azureRadiance ? getTextColor(color, isDarkMode) : color}
      />
      <KivText type={TEXT_TYPE.TITLE_1} numberOfLines={1} style={styles.label}>
        {t(label)}
      </KivText>
      <KivText type={TEXT_TYPE.TITLE_1}>{statistic[total] ?? 0}</KivText>
    </TouchableRipple>
  ));
});
