import { View } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { KivText } from '@/Components/KivText';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { t } from '@/Locales';
import type { PlanDay } from '@/State/Plan';
import { Colors, TEXT_TYPE } from '@/Themes';
import { getPriceText } from '@/Utils/prices';

const useStyles = getStylesHook({
  box: {
    rowGap: 8,
    margin: 12,
    marginTop: 0,
    padding: 12,
    borderRadius: 12,
    backgroundColor: Colors.concrete,
    dark: { _backgroundColor: Colors.tundora },
  },
  task: { flexDirection: 'row', columnGap: 12 },
  time: { minWidth: 42 },
  name: { flex: 1 },
  buttons: { flexDirection: 'row', columnGap: 12 },
});

export type ListTaskProps = {
  tasks?: PlanDay[];
  planName?: string | null;
  planPrice?: number | null;
  currencyId?: number | null;
  /** Opens the map of the whole plan. */
  onSeeMap?: () => void;
  showSeeMore?: boolean;
  onSeeMorePlan?: () => void;
};

/** The days of a plan with what happens when. Holds the place of the timeline that is still to be built. */
export function ListTask(props: ListTaskProps) {
  const { tasks = [], planName, planPrice, currencyId, onSeeMap, showSeeMore, onSeeMorePlan } = props;
  const { styles } = useStyles();
  const price = getPriceText({ minPrice: planPrice, maxPrice: planPrice, currencyId });
  return (
    <View style={styles.box}>
      {!!planName && (
        <KivText type={TEXT_TYPE.HEADING_3} numberOfLines={2}>
          {planName}
        </KivText>
      )}
      {planPrice != null && <KivText>{`${t('common.estimated.costs')}: ${price}`}</KivText>}
      {tasks.map(({ listTask }, day) => (
        // oxlint-disable-next-line react/no-array-index-key -- a day is known by its place alone
        <View key={day}>
          <KivText type={TEXT_TYPE.TITLE_1}>{`${t('common.day')} ${day + 1}`}</KivText>
          {listTask.map(({ id, beginTime, name }) => (
            <View key={id} style={styles.task}>
              <KivText style={styles.time}>{beginTime}</KivText>
              <KivText numberOfLines={1} style={styles.name}>
                {name}
              </KivText>
            </View>
          ))}
        </View>
      ))}
      <View style={styles.buttons}>
        {showSeeMore && (
          <KivButton type={BUTTON_TYPE.SOLID_SMALL} onPress={onSeeMorePlan}>
            {t('common.see.more')}
          </KivButton>
        )}
        {onSeeMap && (
          <KivButton type={BUTTON_TYPE.OUTLINE_SMALL} onPress={onSeeMap}>
            {t('common.see.map')}
          </KivButton>
        )}
      </View>
    </View>
  );
}
