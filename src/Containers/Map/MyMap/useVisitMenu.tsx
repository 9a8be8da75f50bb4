import { useState } from 'react';

import { ACTION_TYPE, useModalActionSheet, type ActionOption } from '@/Components/ModalActionSheet';
import { useOpening } from '@/Components/modalKit/useOpening';
import { QuestionModal } from '@/Components/QuestionModal';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { getPlaceKey, type LocationCard } from '@/State/Location';
import { MyLocationActions, MyLocationSelectors } from '@/State/MyLocation';
import { CheckOnlyCreateOnePostAtOneTime } from '@/State/Post';
import { Colors, Images } from '@/Themes';
import { tellFailure } from '@/Utils/tellFailure';

const pictureStyle = { width: 80, height: 80 };
const RATE: ActionOption = { type: ACTION_TYPE.REVIEW_LOCATION, label: 'create.location.rate.location' };
const REST: ActionOption[] = [
  { type: ACTION_TYPE.DELETE, label: 'common.delete' },
  { type: ACTION_TYPE.CLOSE, label: 'common.close' },
];

/** What the owner of a map can do with a place on it. */
export const useVisitMenu = () => {
  const dispatch = useAppDispatch();
  const isDeleting = useAppSelector(MyLocationSelectors.selectMyVisitedLocationDeleting);
  const [visit, setVisit] = useState<LocationCard>();
  const question = useOpening();
  const data = useDataToRef({ visit });

  const handlers = useHandlers({
    ON_PRESS_ACTION_SHEET(type: ACTION_TYPE) {
      const { id, keyId } = getPlaceKey(data.current.visit);
      if (type === ACTION_TYPE.REVIEW_LOCATION)
        CheckOnlyCreateOnePostAtOneTime(() =>
          push(ROUTE_NAME.CREATE_LOCATION_REVIEW, { data: { [keyId]: id } }),
        )();
      else if (type === ACTION_TYPE.DELETE) question.open();
    },
    ON_DELETE() {
      const { visit: deleted } = data.current;
      const { id: locationId, locationType: targetType } = getPlaceKey(deleted);
      if (!deleted?.id || !locationId) return question.close();
      return dispatch(
        MyLocationActions.deleteMyVisitedLocationRequest({
          visitedLocationId: deleted.id,
          locationId,
          targetType,
          callback(error) {
            if (data.current.visit === deleted) question.close();
            tellFailure(error);
          },
        }),
      );
    },
  });
  const { renderModalActionSheet, modalActionSheetHandlers } = useModalActionSheet({
    options: visit?.blocked ? REST : [RATE, ...REST],
    onPress: handlers.ON_PRESS_ACTION_SHEET,
  });
  const { openMenu } = useHandlers({
    openMenu(chosen: LocationCard) {
      setVisit(chosen);
      modalActionSheetHandlers.ON_OPEN_MODAL_ACTION_SHEET();
    },
  });

  const renderMenu = () => (
    <>
      {renderModalActionSheet()}
      {question.isNeeded && (
        <QuestionModal
          visible={question.isVisible}
          sourceImage={Images.delete_account}
          styleImage={pictureStyle}
          questionText={t('my.map.delete.location')}
          description={t('my.map.delete.location.description')}
          approveBtnText={t('common.delete')}
          colorApproveBtn={Colors.sunsetOrange}
          loading={isDeleting}
          onApprove={handlers.ON_DELETE}
          onReject={question.close}
        />
      )}
    </>
  );
  return { openMenu, renderMenu };
};
