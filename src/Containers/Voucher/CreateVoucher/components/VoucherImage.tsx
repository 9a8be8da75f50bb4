/*
 * Draws the fourth step of the voucher form, in which pictures are added and taken off again. The
 * pictures and the message about them are read from the form, while both presses go out through
 * the handlers, so the step keeps no copy that could differ from what is submitted.
 */
import { View } from 'react-native';

import { InputLabel } from '@/Components/InputLabel';
import { KivButton } from '@/Components/KivButton';
import { MediaSelectedList } from '@/Components/MediaSelectedList';
import { MessageValidate } from '@/Components/MessageValidate';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { getFieldState } from '@/Utils/forms';

import type { VoucherForm, VoucherHandlers } from '../CreateVoucher.logic';
import { useStyles } from '../CreateVoucher.styles';
import { getStepLabel } from './steps';

/**
 * The message comes from the rule for medias in validate, which asks for at least one picture.
 */
type Props = { form: VoucherForm; handlers: VoucherHandlers };

/** The pictures of the voucher. */
export const VoucherImage = withMemo(({ form, handlers }: Props) => {
  const { styles, dynamicColors } = useStyles();
  return (
    <View style={styles.step}>
      <InputLabel label={getStepLabel(4, 'common.images')} />
      <MessageValidate {...getFieldState(['medias'], form)} />
      <MediaSelectedList medias={form.values.medias} onRemoveImage={handlers.ON_REMOVE_IMAGE} />
      <KivButton
        type={BUTTON_TYPE.OUTLINE_SMALL}
        icon="plus"
        color={dynamicColors.azureRadiance}
        textColor={dynamicColors.azureRadiance}
        style={styles.add}
        onPress={handlers.ON_SELECT_IMAGE}
      >
        {t('common.add.image')}
      </KivButton>
    </View>
  );
});
