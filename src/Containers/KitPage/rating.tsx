import { useRef, useState } from 'react';

import { KivButton } from '@/Components/KivButton';
import { KivText } from '@/Components/KivText';
import { Rating, type RatingRef } from '@/Components/Rating';
import {
  ContributeStatisticSkeleton,
  FamousDestinationHomeSkeleton,
  TopListSkeleton,
} from '@/Components/Skeletons';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { t } from '@/Locales';

import { Section } from './Section';

function Scores() {
  const rating = useRef<RatingRef>(null);
  const [score, setScore] = useState(50);
  return (
    <>
      <Section title="Rating" style={{ alignItems: 'stretch' }}>
        <Rating ref={rating} values={[score]} onValuesChangeFinish={([value]) => setScore(value)} />
        <KivText testID="score">{score}</KivText>
        <KivButton type={BUTTON_TYPE.OUTLINE_SMALL} onPress={() => rating.current?.reset()}>
          {t('common.reset')}
        </KivButton>
      </Section>
      <Section title="Without pictures, by itself" style={{ alignItems: 'stretch' }}>
        <Rating hideIconList />
      </Section>
    </>
  );
}

const whole = { marginHorizontal: -16 };

/** The rating control and the placeholders of sections that load. */
export const RatingAndSkeletons = () => (
  <>
    <Scores />
    <Section title="TopListSkeleton" style={whole}>
      <TopListSkeleton />
    </Section>
    <Section title="FamousDestinationHomeSkeleton">
      <FamousDestinationHomeSkeleton />
    </Section>
    <Section title="ContributeStatisticSkeleton" style={whole}>
      <ContributeStatisticSkeleton />
    </Section>
  </>
);
