import { KivInput } from '@/Components/KivInput';
import { TEXT_LENGTH } from '@/Config/textLengths';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { getFieldProps } from '@/Utils/forms';

import { getStepText } from './Label';
import { sameFields } from './sameFields';
import type { StepProps } from './types';

export const PlaceName = withMemo(({ form, step }: StepProps) => {
  const name = t('create.location.enter.location.name');
  return (
    <KivInput
      {...getFieldProps('name', form)}
      label={{ name: getStepText(step, name), isRequire: true }}
      placeholder={name}
      maxLength={TEXT_LENGTH.MAX_LOCATION_NAME}
    />
  );
}, sameFields('name'));
