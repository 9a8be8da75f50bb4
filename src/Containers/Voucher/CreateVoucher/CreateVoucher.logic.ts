import { useEffect, useState } from 'react';

import { useOpening } from '@/Components/modalKit/useOpening';
import { useLeaveQuestion } from '@/Components/QuestionModal/useLeaveQuestion';
import { MAX_VOUCHER_IMAGE } from '@/Config/vouchers';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useKeptForm } from '@/HOOK/useKeptForm';
import { usePickMedias } from '@/HOOK/usePickMedias';
import { useRecord } from '@/HOOK/useRecord';
import { t } from '@/Locales';
import { noteScreen, push, ROUTE_NAME } from '@/Navigation/service';
import { showSuccessMessage } from '@/Utils/flashMessage';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';
import type { ChooseTavuroLocationParams } from '../ChooseTavuroLocation';
import type { SystemPlace, VoucherFormValues } from '../types';
import { createOtherPlace, formatDataVoucherToSubmit, mapPropsToValues, validate } from './values';

export const useCreateVoucherLogic = (props: Props) => {
  const { voucherId, voucher, defaultCountry, getCountryList, getVoucherDetail } = props;
  const isUpdate = !!voucherId;
  // What is stored may be days old: nothing can be changed before the voucher is here as it is now.
  const [isLoaded, setLoaded] = useState(!isUpdate);
  const load = useRecord(voucherId, (callback) => {
    if (!voucherId) return callback();
    return getVoucherDetail({
      voucherId,
      callback(error) {
        if (!error) setLoaded(true);
        callback(error);
      },
    });
  });
  useEffect(() => {
    if (!isUpdate) getCountryList();
  }, [isUpdate, getCountryList]);

  const success = useOpening();
  const form = useKeptForm<VoucherFormValues>(
    `voucher-${voucherId ?? 'new'}`,
    mapPropsToValues({ voucher, defaultCountry }),
    (values) => validate(values, { isUpdate }),
    (values, _, subject) =>
      new Promise<boolean>((end) => {
        const input = formatDataVoucherToSubmit(values);
        const callback = (error?: unknown) => {
          tellFailure(error);
          end(!error);
        };
        if (voucherId) props.updateVoucher({ voucherId, input, callback });
        else props.createVoucher({ subject, input, callback });
      }),
    { isReady: isLoaded },
  );
  const { leave, renderLeaveQuestion } = useLeaveQuestion({
    form,
    questionText: t('voucher.confirm.back.create'),
    approveBtnText: t('common.yes'),
  });

  const ON_SUBMIT = async () => {
    const isStillHere = noteScreen();
    if (!(await form.submit())) return;
    if (!isUpdate && isStillHere()) return success.open();
    showSuccessMessage({
      message: t(isUpdate ? 'common.update.successful' : 'voucher.create.success.title'),
    });
    leave();
  };

  const { setValues } = form;
  const data = useDataToRef(form.values);
  const ON_SELECT_IMAGE = usePickMedias({
    medias: form.values.medias,
    onChange: (medias) => setValues({ medias }),
    photoLimit: MAX_VOUCHER_IMAGE,
  });
  const handlers = useHandlers({
    ON_REMOVE_IMAGE: (place: number) =>
      setValues(({ medias }) => ({ medias: medias.filter((_, index) => index !== place) })),
    ON_CHOOSE_TAVURO_LOCATION() {
      const params: ChooseTavuroLocationParams = {
        currentLocationList: data.current.systemLocationList,
        includeMyLocationRequested: true,
        onChooseLocation: ({ locationList }) => setValues({ systemLocationList: locationList }),
      };
      push(ROUTE_NAME.CHOOSE_TAVURO_LOCATION, params);
    },
    ON_PRESS_TAVURO_LOCATION: (place: SystemPlace) => push(ROUTE_NAME.LOCATION_DETAIL, { data: place }),
    ON_REMOVE_TAVURO_LOCATION: (place: SystemPlace) =>
      setValues(({ systemLocationList }) => ({
        systemLocationList: systemLocationList.filter(({ id }) => id !== place.id),
      })),
    ON_ADD_MORE_LOCATION: () =>
      setValues(({ otherLocations }) => ({ otherLocations: [...otherLocations, createOtherPlace()] })),
    ON_REMOVE_MORE_LOCATION: (place: number) =>
      setValues(({ otherLocations }) => ({
        otherLocations: otherLocations.filter((_, index) => index !== place),
      })),
  });
  return {
    form,
    load,
    isLoaded,
    success: {
      ...success,
      leaveForm() {
        success.close();
        leave();
      },
    },
    renderLeaveQuestion,
    handlers: { ...handlers, ON_SELECT_IMAGE, ON_SUBMIT },
  };
};
export type VoucherForm = ReturnType<typeof useCreateVoucherLogic>['form'];
export type VoucherHandlers = ReturnType<typeof useCreateVoucherLogic>['handlers'];
