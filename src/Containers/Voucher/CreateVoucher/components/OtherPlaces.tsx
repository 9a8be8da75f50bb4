import { View } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { KivIcon } from '@/Components/KivIcon';
import { KivInput } from '@/Components/KivInput';
import { TouchableScale } from '@/Components/TouchableScale';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Size } from '@/Themes';
import { getFieldPropsNested } from '@/Utils/forms';

import type { VoucherForm, VoucherHandlers } from '../CreateVoucher.logic';
import { useStyles } from '../CreateVoucher.styles';

type Props = { form: VoucherForm; handlers: VoucherHandlers };

/** Places that the app does not know, as the creator types them in. */
export const OtherPlaces = withMemo(({ form, handlers }: Props) => {
  const { styles, dynamicColors } = useStyles();
  const { otherLocations } = form.values;
  return (
    <>
      {otherLocations.map(({ id }, index) => (
        <View key={id} style={styles.other}>
          <KivInput
            {...getFieldPropsNested('otherLocations', ['otherLocations', index, 'name'], form)}
            placeholder={t('create.location.enter.location.name')}
            accessibilityLabel={t('create.location.enter.location.name')}
          />
          <KivInput
            {...getFieldPropsNested('otherLocations', ['otherLocations', index, 'address'], form)}
            placeholder={t('common.address')}
            accessibilityLabel={t('common.address')}
          />
          {otherLocations.length > 1 && (
            <TouchableScale
              style={styles.otherRemove}
              accessibilityLabel={`${t('common.delete')} ${index + 1}`}
              onPress={() => handlers.ON_REMOVE_MORE_LOCATION(index)}
            >
              <KivIcon name="x-2" size={Size.width10} color={Colors.white} />
            </TouchableScale>
          )}
        </View>
      ))}
      <KivButton
        type={BUTTON_TYPE.ONLY_TEXT_SMALL}
        textColor={dynamicColors.azureRadiance}
        style={styles.more}
        onPress={handlers.ON_ADD_MORE_LOCATION}
      >
        {`+ ${t('plan.create.schedule')}`}
      </KivButton>
    </>
  );
});
