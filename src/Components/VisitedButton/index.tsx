import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { lazyDialog } from '@/Components/lazyPart';
import { RoundButton } from '@/Components/RoundButton';
import { useMergingState } from '@/HOOK/useMergingState';
import { useMyLocation } from '@/HOOK/useMyLocation';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { noteOpening, push, RequireLoginService, ROUTE_NAME } from '@/Navigation/service';
import { getPlaceKey, type PlaceIds } from '@/State/Location';
import { Colors, KivStyleSheet } from '@/Themes';
import { showErrorMessage, showSuccessMessage } from '@/Utils/flashMessage';
import { tellFailure } from '@/Utils/tellFailure';

import { checkIsLost, OUTCOME_TITLES, readOutcome, type CheckInOutcome } from './outcomes';

type VisitedButtonProps = PlaceIds & {
  /** Whether the user has been there already. */
  isActive?: boolean;
  /** Called when the user wants to rate the place after the check-in; without it the page of the place opens. */
  onRating?: () => void;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<TextStyle>;
};

const CheckInDialog = lazyDialog(() => import('./CheckInDialog'));
const styles = KivStyleSheet.create({ button: { right: 40 } });

/** Marks a place as visited while the user is there; stands on its picture, left of `BookmarkButton`. */
export const VisitedButton = withMemo((props: VisitedButtonProps) => {
  const { isActive, onRating, style, iconStyle, ...ids } = props;
  const { id, locationType, keyId } = getPlaceKey(ids);
  const { myLocationHandlers, createMyLocationLoading } = useMyLocation();
  const [dialog, setDialog] = useMergingState({
    outcome: undefined as CheckInOutcome | undefined,
    isVisible: false,
  });

  const checkIn = RequireLoginService.handle(() => {
    if (!id) return;
    const isStillWanted = noteOpening();
    const tell = (failure?: unknown) => {
      const outcome = readOutcome(failure);
      if (checkIsLost(failure)) showErrorMessage({ message: t('errors.location.unavailable') });
      else if (!outcome) tellFailure(failure);
      else if (isStillWanted()) setDialog({ outcome, isVisible: true });
      else {
        const show = outcome === 'done' ? showSuccessMessage : showErrorMessage;
        show({ message: t(OUTCOME_TITLES[outcome]) });
      }
    };
    myLocationHandlers.ON_CREATE_MY_LOCATION({ id, locationType, callback: tell });
  });
  const rate = () =>
    onRating ? onRating() : push(ROUTE_NAME.LOCATION_DETAIL, { data: { [keyId]: id }, isRating: true });

  return (
    <>
      <RoundButton
        icon="flag"
        label={t(isActive ? 'common.visited' : 'common.check.in.here')}
        isActive={isActive}
        loading={createMyLocationLoading}
        color={isActive ? Colors.azureRadiance : Colors.black04}
        textColor={Colors.white}
        style={[styles.button, style]}
        iconStyle={iconStyle}
        onPress={() => void checkIn()}
      />
      {dialog.outcome && (
        <CheckInDialog
          outcome={dialog.outcome}
          isVisible={dialog.isVisible}
          onCloseModal={() => setDialog({ isVisible: false })}
          onRating={rate}
        />
      )}
    </>
  );
});
