/*
 * Shows the rating control, the progress bar of a post being sent, and the skeletons drawn while
 * sections load. The score is local to its section, but the progress is kept in the post store,
 * where the button writes it and CreatePostProgress, which gets no props, has to find it. The
 * skeletons need no data and are simply listed.
 */
import { useRef, useState } from 'react';

import { CreatePostProgress } from '@/Components/CreatePostProgress';
import { KivButton } from '@/Components/KivButton';
import { KivText } from '@/Components/KivText';
import { LoadingPost } from '@/Components/LoadingPost';
import { Rating, type RatingRef } from '@/Components/Rating';
import {
  ContributeStatisticSkeleton,
  FamousDestinationHomeSkeleton,
  TopListSkeleton,
} from '@/Components/Skeletons';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { t } from '@/Locales';
import { PostActions, PostSelectors } from '@/State/Post';

import { Section } from './Section';

function Scores() {
  const rating = useRef<RatingRef>(null);
  // Starts at 50 and goes back to the control as its only value.
  const [score, setScore] = useState(50);
  // The number below changes when the control reports a finished change, not during the drag.
  // Reset takes the other way, directly to the control through its ref, and does nothing if the
  // control is not mounted.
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

function PostProgress() {
  const dispatch = useAppDispatch();
  const progress = useAppSelector(PostSelectors.getProgressPostUser);
  // Each press adds 0.2 while the progress is below 0.8, then starts again: from 0 it goes through
  // about 0.2, 0.4, 0.6 and 0.8 to 0. Counting from 0, it does not reach 1. The value lives in the
  // store, so it can outlast this page.
  const proceed = () =>
    dispatch(PostActions.setProgressPostUser({ progress: progress < 0.8 ? progress + 0.2 : 0 }));
  return (
    <>
      <CreatePostProgress />
      <KivButton type={BUTTON_TYPE.OUTLINE_SMALL} onPress={proceed}>
        {t('common.next')}
      </KivButton>
    </>
  );
}

const whole = { marginHorizontal: -16 };

/** The rating control and the placeholders of sections that load. */
export const RatingAndSkeletons = () => (
  <>
    <Scores />
    <Section title="CreatePostProgress" style={{ alignItems: 'stretch' }}>
      <PostProgress />
    </Section>
    <Section title="LoadingPost" style={whole}>
      <LoadingPost />
    </Section>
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
