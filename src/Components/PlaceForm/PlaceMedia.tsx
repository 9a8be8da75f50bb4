import { View } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { KivInput } from '@/Components/KivInput';
import { MediaSelectedList } from '@/Components/MediaSelectedList';
import { MessageValidate } from '@/Components/MessageValidate';
import { TEXT_LENGTH } from '@/Config/textLengths';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { usePickMedias } from '@/HOOK/usePickMedias';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { getFieldProps, getFieldState } from '@/Utils/forms';

import { getStepText, Label } from './Label';
import { sameFields } from './sameFields';
import { useStyles } from './styles';
import type { StepProps } from './types';

/** Photos, videos and what the user says of the place. */
export const PlaceMedia = withMemo(
  (props: StepProps & { isRequired?: boolean }) => {
    const { form, step, isRequired } = props;
    const { styles } = useStyles();
    const { medias } = form.values;
    const pickMedias = usePickMedias({ medias, onChange: (chosen) => form.setValues({ medias: chosen }) });
    return (
      <View style={styles.step}>
        <Label text={getStepText(step, t('create.location.location.description'))} require={isRequired} />
        <KivButton type={BUTTON_TYPE.OUTLINE_SMALL} icon="plus" style={styles.add} onPress={pickMedias}>
          {t('common.add.image.or.video')}
        </KivButton>
        <MessageValidate {...getFieldState('medias', form)} />
        <MediaSelectedList
          medias={medias}
          onRemoveImage={(index) => form.setValues({ medias: medias.filter((_, place) => place !== index) })}
        />
        <KivInput
          {...getFieldProps('description', form)}
          accessibilityLabel={t('create.location.location.description')}
          placeholder={t('create.location.say.something.about.location')}
          multiline
          maxLength={TEXT_LENGTH.MAX_DESCRIPTION_LOCATION}
          style={styles.description}
        />
      </View>
    );
  },
  sameFields('description', 'medias'),
);
