import { View } from 'react-native';

import { KivInput } from '@/Components/KivInput';
import { TEXT_LENGTH } from '@/Config/textLengths';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { getFieldProps } from '@/Utils/forms';

import { getStepText, Label } from './Label';
import { sameFields } from './sameFields';
import { useStyles } from './styles';
import type { StepProps } from './types';

/** The address that was found for the point, to be corrected. */
export const PlaceAddress = withMemo(
  (props: StepProps & { hintText?: string }) => {
    const { form, step, hintText } = props;
    const { styles } = useStyles();
    const text = t('create.location.check.and.edit');
    return (
      <View style={styles.step}>
        <Label text={getStepText(step, text)} require />
        <KivInput
          {...getFieldProps('userInput', form)}
          accessibilityLabel={text}
          editable={form.values.allowEdit}
          placeholder={t('create.location.edit.address.placeholder')}
          hintText={hintText}
          multiline
          numberOfLines={3}
          maxLength={TEXT_LENGTH.MAX_ADDRESS}
          style={styles.address}
        />
      </View>
    );
  },
  sameFields('userInput', 'allowEdit'),
);
