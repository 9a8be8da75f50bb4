import { useCallback } from 'react';
import { View } from 'react-native';

import { CardSimple } from '@/Components/CardSimple';
import { KivText } from '@/Components/KivText';
import { ScrollHorizontalCard } from '@/Components/ScrollHorizontalCard';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { PlanSelectors } from '@/State/Plan';
import { Colors, TEXT_TYPE } from '@/Themes';

import { RegionSection } from './RegionSection';

const useStyles = getStylesHook({
  days: {
    position: 'absolute',
    top: 8,
    left: 8,
    minWidth: 36,
    minHeight: 36,
    alignItems: 'center',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 8,
    _backgroundColor: Colors.azureRadiance,
  },
});
const RATIO = 65 / 48;

type CardProps = { id: number; provinceName?: string };

const PlanCard = withMemo(({ id, provinceName }: CardProps) => {
  const { styles } = useStyles();
  const { name, picture, pictureBlur, price, currencyId, content, totalDay } = useAppSelector(
    PlanSelectors.selectPlanById(id),
  );
  return (
    <View>
      <CardSimple
        {...{ name, picture, pictureBlur, price, currencyId, content }}
        titleInImage={provinceName}
        aspectRatio={RATIO}
        onPress={() => push(ROUTE_NAME.PLAN_SUGGESTION_DETAIL, { planId: id })}
      />
      {!!totalDay && (
        <View style={styles.days} pointerEvents="none">
          <KivText type={TEXT_TYPE.HEADING_3} color={Colors.white}>
            {totalDay}
          </KivText>
          <KivText type={TEXT_TYPE.TIPS_2} color={Colors.white}>
            {t('common.day')}
          </KivText>
        </View>
      )}
    </View>
  );
});

type Props = { data: readonly { id: number }[]; provinceName?: string };

/** Trips to take as they are. */
export const SuggestionPlan = withMemo(({ data, provinceName }: Props) => {
  const renderCard = useCallback(
    ({ id }: { id: number }) => <PlanCard id={id} provinceName={provinceName} />,
    [provinceName],
  );
  if (data.length === 0) return null;
  return (
    <RegionSection title={t('home.plan.suggestion')}>
      <ScrollHorizontalCard data={data} renderItem={renderCard} />
    </RegionSection>
  );
});
