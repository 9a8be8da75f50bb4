import { useLeaveQuestion } from '@/Components/QuestionModal/useLeaveQuestion';
import { useKeptForm } from '@/HOOK/useKeptForm';
import { t } from '@/Locales';
import { showSuccessMessage } from '@/Utils/flashMessage';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';
import { formatPersonalLocationToSubmit, mapPropsToValues, validate } from './form';

export const useCreatePersonalLocationLogic = ({ route, createLocation, updateLocation }: Props) => {
  const place = route.params?.personalLocation;
  const form = useKeptForm(
    `personal-place-${place?.id ?? 'new'}`,
    mapPropsToValues(place),
    validate,
    (values, _, subject) =>
      new Promise<boolean>((end) => {
        const input = formatPersonalLocationToSubmit(values);
        const callback = (error?: unknown) => {
          tellFailure(error);
          end(!error);
        };
        if (place) updateLocation({ id: place.id, locationId: place.locationId ?? 0, input, callback });
        else createLocation({ subject, input, callback });
      }),
  );
  const { leave, renderLeaveQuestion } = useLeaveQuestion({
    form,
    ...(!place && { questionText: t('create.location.back'), approveBtnText: t('common.yes') }),
  });
  const ON_SUBMIT = async () => {
    if (!(await form.submit())) return;
    leave();
    if (place) showSuccessMessage({ message: t('common.saved') });
  };
  return { form, isUpdate: !!place, renderLeaveQuestion, ON_SUBMIT };
};
