import { useRef } from 'react';

import { useLeaveQuestion } from '@/Components/QuestionModal/useLeaveQuestion';
import { useKeptForm } from '@/HOOK/useKeptForm';
import { t } from '@/Locales';
import { showSuccessMessage } from '@/Utils/flashMessage';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';
import { formatPersonalLocationToSubmit, mapPropsToValues, validate } from './form';

export const useCreatePersonalLocationLogic = ({ route, createLocation, updateLocation }: Props) => {
  const place = route.params?.personalLocation;
  const isSaved = useRef(false);
  const form = useKeptForm(
    `personal-place-${place?.id ?? 'new'}`,
    mapPropsToValues(place),
    validate,
    (values) =>
      new Promise<void>((end) => {
        const input = formatPersonalLocationToSubmit(values);
        const callback = (error?: unknown) => {
          isSaved.current = !error;
          tellFailure(error);
          end();
        };
        if (place) updateLocation({ id: place.id, locationId: place.locationId ?? 0, input, callback });
        else createLocation({ input, callback });
      }),
  );
  const { leave, renderLeaveQuestion } = useLeaveQuestion({
    form,
    ...(!place && { questionText: t('create.location.back'), approveBtnText: t('common.yes') }),
  });
  const ON_SUBMIT = async () => {
    await form.submit();
    if (!isSaved.current) return;
    leave();
    if (place) showSuccessMessage({ message: t('common.saved') });
  };
  return { form, isUpdate: !!place, renderLeaveQuestion, ON_SUBMIT };
};
