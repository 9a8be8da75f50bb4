import { useLeaveQuestion } from '@/Components/QuestionModal/useLeaveQuestion';
import { useKeptForm } from '@/HOOK/useKeptForm';
import { usePickMedias } from '@/HOOK/usePickMedias';
import { t } from '@/Locales';
import { showSuccessMessage } from '@/Utils/flashMessage';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';
import { formatGoodsToSubmit, mapPropsToValues, validate } from './form';
import { useProvince } from './useProvince';

export const useCreateGoodsLogic = ({ route, currencyIdDefault, createGoods, updateGoods }: Props) => {
  const goods = route.params?.data;
  const form = useKeptForm(
    `goods-${goods?.id ?? 'new'}`,
    mapPropsToValues({ goods, currencyIdDefault }),
    validate,
    (values, _, subject) =>
      new Promise<boolean>((end) => {
        const callback = (error?: unknown) => {
          tellFailure(error);
          end(!error);
        };
        const input = { ...formatGoodsToSubmit(values), callback };
        if (goods) updateGoods({ ...input, id: goods.id });
        else createGoods({ ...input, subject });
      }),
  );
  const { leave, renderLeaveQuestion } = useLeaveQuestion({
    form,
    isNeeded: !!goods || form.isChanged,
    ...(!goods && { questionText: t('create.item.back'), approveBtnText: t('common.yes') }),
  });
  const province = useProvince(form);
  const ON_SUBMIT = async () => {
    province.ON_CLOSE();
    if (!(await form.submit())) return;
    leave();
    showSuccessMessage(
      goods
        ? { message: t('common.saved') }
        : { message: t('create.item.success.title'), description: t('create.item.success.description') },
    );
  };
  const { setValues } = form;
  const ON_SELECT_IMAGE = usePickMedias({
    medias: form.values.medias,
    onChange: (medias) => setValues({ medias }),
  });
  const ON_REMOVE_IMAGE = (place: number) =>
    setValues(({ medias }) => ({ medias: medias.filter((_, index) => index !== place) }));
  return {
    form,
    isUpdate: !!goods,
    province,
    renderLeaveQuestion,
    handlers: { ON_SUBMIT, ON_SELECT_IMAGE, ON_REMOVE_IMAGE },
  };
};
