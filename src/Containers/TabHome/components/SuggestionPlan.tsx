/*
 * Shows suggested trips as a horizontal strip without a link to more. The list passes only ids,
 * and each card reads its plan from the store.
 */
import { View } from 'react-native';

import { CardSimple } from '@/Components/CardSimple';
import { ScrollHorizontalCard } from '@/Components/ScrollHorizontalCard';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { PlanSelectors } from '@/State/Plan';

import { DaysBadge } from './DaysBadge';
import { RegionSection } from './RegionSection';

/**
 * Width to height, about 1.35: a picture 260 wide is 192 high.
 */
const RATIO = 65 / 48;

type CardProps = { id: number; provinceName?: string };

const PlanCard = withMemo(({ id, provinceName }: CardProps) => {
  // The result is taken apart at once, so the selector has to give an object for each id in the
  // list.
  const { name, picture, pictureBlur, price, currencyId, content, totalDay } = useAppSelector(
    PlanSelectors.selectPlanById(id),
  );
  // The badge comes after the card, as a sibling, so that it is painted over it where they
  // overlap.
  return (
    <View>
      <CardSimple
        {...{ name, picture, pictureBlur, price, currencyId, content }}
        titleInImage={provinceName}
        aspectRatio={RATIO}
        onPress={() => push(ROUTE_NAME.PLAN_SUGGESTION_DETAIL, { planId: id })}
      />
      <DaysBadge totalDay={totalDay} />
    </View>
  );
});

/**
 * The province's name is the same for the whole strip and is written in each picture.
 */
type Props = { data: readonly { id: number }[]; provinceName?: string };

/** Trips to take as they are. */
export const SuggestionPlan = withMemo(({ data, provinceName }: Props) =>
  data.length > 0 ? (
    <RegionSection title={t('home.plan.suggestion')}>
      <ScrollHorizontalCard
        data={data}
        renderItem={({ id }) => <PlanCard id={id} provinceName={provinceName} />}
      />
    </RegionSection>
  ) : null,
);
