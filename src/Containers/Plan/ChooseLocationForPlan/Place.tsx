import { CardLocation } from '@/Components/CardLocation';
import { BlockedLine, LockCover } from '@/Components/LockCover';
import { RoundButton } from '@/Components/RoundButton';
import { MAX_LOCATION_BY_DAY } from '@/Config/plans';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import {
  CreatePlanActions,
  CreatePlanSelectors,
  isSamePlace,
  type PlanLocationRow,
} from '@/State/CreatePlan';
import { Colors } from '@/Themes';
import { showErrorMessage } from '@/Utils/flashMessage';

/** A press takes the place into the chosen day, or out of it again. */
export const Place = withMemo(({ place }: { place: PlanLocationRow }) => {
  const dispatch = useAppDispatch();
  const ofDay = useAppSelector(CreatePlanSelectors.selectLocationAddedTempBySelectedDay);
  const isChosen = ofDay.some((row) => isSamePlace(row, place));
  // What is in the day already can still be taken out.
  const isClosed = !!place.blocked && !isChosen;
  const press = () => {
    if (isChosen) dispatch(CreatePlanActions.removeTempLocation(place));
    else if (ofDay.length < MAX_LOCATION_BY_DAY) dispatch(CreatePlanActions.addTempLocation(place));
    else
      showErrorMessage({
        message: t('create.plan.error.max.location.by.day', { count: MAX_LOCATION_BY_DAY }),
      });
  };
  return (
    <CardLocation
      item={place}
      disabled={isClosed}
      OverlayImageComponent={place.blocked ? LockCover : undefined}
      imageAspectRatio={1}
      indexAnimation={place.indexAnimation}
      onPress={press}
    >
      {place.blocked && <BlockedLine />}
      {!isClosed && (
        <RoundButton
          icon={isChosen ? 'tick-outline' : 'plus'}
          label={t(isChosen ? 'common.delete' : 'common.add')}
          color={isChosen ? Colors.azureRadiance : '#FFFFFF'}
          textColor={isChosen ? '#FFFFFF' : Colors.black}
          onPress={press}
        />
      )}
    </CardLocation>
  );
});
