import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { PlanCosts } from '@/Components/ListTask/PlanCosts';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import type { PlanRecord } from '@/State/Plan';
import { Colors, Images, TEXT_TYPE } from '@/Themes';

import { getDaysText, PlanAudience } from '../components/PlanLines';
import { useStyles } from './PlanDetail.styles';

type Props = { plan: Partial<PlanRecord>; isOwner: boolean; onAudience: () => void };

/** What a plan is about, and the way to its map. */
export const PlanHead = withMemo(({ plan, isOwner, onAudience }: Props) => {
  const { styles } = useStyles();
  const { name, price, currencyId, totalDay, tasks } = plan;
  return (
    <View style={styles.head}>
      <KivText type={TEXT_TYPE.HEADING_4} accessibilityRole="header">
        {name}
      </KivText>
      <PlanCosts price={price} currencyId={currencyId} />
      <KivText type={TEXT_TYPE.TAG} color={Colors.azureRadiance} style={styles.days}>
        {getDaysText(totalDay)}
      </KivText>
      <View style={styles.line}>
        <ButtonPreventDoubleClick
          // Before they are here the map would stay empty.
          disabled={!tasks}
          accessibilityLabel={t('common.see.map')}
          style={styles.map}
          onPress={() => push(ROUTE_NAME.PLAN_MAP, { tasks })}
        >
          <KivImage source={Images.map} style={styles.mapPicture} />
          <KivText type={TEXT_TYPE.BUTTON_1} color={Colors.azureRadiance}>
            {t('common.see.map')}
          </KivText>
        </ButtonPreventDoubleClick>
        <PlanAudience plan={plan} isOwner={isOwner} onPress={onAudience} />
      </View>
    </View>
  );
});
