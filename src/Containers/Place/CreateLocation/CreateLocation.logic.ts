import { useRef } from 'react';

import { useOpening } from '@/Components/modalKit/useOpening';
import { useLeaveQuestion } from '@/Components/QuestionModal/useLeaveQuestion';
import { useKeptForm } from '@/HOOK/useKeptForm';
import { useRecord } from '@/HOOK/useRecord';
import { t } from '@/Locales';
import { noteScreen, push, ROUTE_NAME } from '@/Navigation/service';
import { getFinalAddress, getPlaceKey, type PlaceIds } from '@/State/Location';
import { getCurrentUserId } from '@/Utils/currentUser';
import { showSuccessMessage } from '@/Utils/flashMessage';
import { checkPermissionAndGetMyCoordinate } from '@/Utils/position';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';
import { formatDataLocationToSubmit, mapPropsToValues, validate, type LocationValues } from './form';

/** A point whose change waits for approval comes without the parts of its address: they are looked up. */
const completeAddress = async (values: LocationValues) => {
  if (getFinalAddress(values)) return values;
  const { getPositionInfo } = await import('@/State/effects');
  return {
    ...values,
    ...(await getPositionInfo({ latitude: values.latitude!, longitude: values.longitude! })),
  };
};

export const useCreateLocationLogic = (props: Props) => {
  const { isUpdate, location, navigation, route, createLocation, updateLocation, getLocationDetail } = props;
  const { keyId, id } = getPlaceKey(route.params?.location);
  const load = useRecord(isUpdate ? `${keyId}-${id}` : undefined, (callback) =>
    isUpdate ? getLocationDetail({ [keyId]: id, callback }) : callback(),
  );
  // Lists tell less of a place: what they leave out would be sent as empty.
  const isHeld = !isUpdate || (!!location.location?.id && !!location.locationRequest);

  const success = useOpening();
  /** Once the place is saved; a new one has its id here. */
  const saved = useRef<PlaceIds>(undefined);

  const formKey = `place-${isUpdate ? `${keyId}-${id}` : 'new'}`;
  const form = useKeptForm(
    formKey,
    mapPropsToValues(props),
    validate,
    async (values, _, subject) => {
      const userId = getCurrentUserId();
      const input = formatDataLocationToSubmit(await completeAddress(values));
      const position = isUpdate
        ? undefined
        : await checkPermissionAndGetMyCoordinate({ shouldThrowError: false, needToCheckMockLocation: true });
      // Nothing goes out as the next user.
      if (getCurrentUserId() !== userId) return false;
      return new Promise<boolean>((end) => {
        const callback = (error?: unknown, created?: PlaceIds | void) => {
          if (error) tellFailure(error);
          else saved.current = created ?? {};
          end(!error);
        };
        if (isUpdate)
          updateLocation({ id: location.id!, locationId: location.location!.id, input, callback });
        else
          createLocation({
            subject,
            input: { ...input, currentLatitude: position?.latitude, currentLongitude: position?.longitude },
            callback,
          });
      });
    },
    { isReady: isHeld },
  );

  const { leave, renderLeaveQuestion } = useLeaveQuestion({
    form,
    isNeeded: isHeld && (isUpdate || form.isChanged),
    ...(!isUpdate && { questionText: t('create.location.back'), approveBtnText: t('common.yes') }),
  });
  const ON_SUBMIT = async () => {
    const isHere = noteScreen();
    if (!(await form.submit())) return;
    if (isUpdate) getLocationDetail({ [keyId]: id });
    if (isHere()) return success.open();
    showSuccessMessage({ message: t(isUpdate ? 'edit.location.success' : 'create.location.success.title') });
    leave();
  };
  const ON_CLOSE_MODAL_SUCCESS = () => {
    success.close();
    leave();
  };
  const ON_REVIEW_LOCATION = () => {
    success.close();
    leave(() => {
      navigation.goBack();
      push(ROUTE_NAME.REVIEW_LOCATION_WITHOUT_BACKGROUND_POST, {
        locationKeyIdObject: saved.current,
        name: form.values.name,
      });
    });
  };
  return {
    form,
    load,
    isHeld,
    success,
    renderLeaveQuestion,
    handlers: { ON_SUBMIT, ON_CLOSE_MODAL_SUCCESS, ON_REVIEW_LOCATION },
  };
};
