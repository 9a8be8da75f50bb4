import { View } from 'react-native';

import { KivDropdown, type KivDropdownProps } from '@/Components/KivDropdown';
import { getStepText } from '@/Components/PlaceForm';
import { LOCATION_TYPE_DROPDOWN } from '@/Config/placeLists';
import { MAIN_LOCATION_TYPE } from '@/Config/places';
import { DRINK_TYPE_DROPDOWN, FOOD_TYPE_DROPDOWN, STAY_TYPE_DROPDOWN } from '@/Config/placeTypeChoices';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { areEqualFormik, getFieldState } from '@/Utils/forms';

import { useStyles } from '../CreateLocation.styles';
import type { LocationForm } from '../form';

const DETAILS: Partial<Record<MAIN_LOCATION_TYPE, KivDropdownProps<string>['data']>> = {
  [MAIN_LOCATION_TYPE.FOOD]: FOOD_TYPE_DROPDOWN,
  [MAIN_LOCATION_TYPE.DRINK]: DRINK_TYPE_DROPDOWN,
  [MAIN_LOCATION_TYPE.STAY]: STAY_TYPE_DROPDOWN,
};

type Props = { form: LocationForm; step: number; isUpdate: boolean };

/** What kind of place it is, and what it offers. */
export const TypeOfLocation = withMemo(
  ({ form, step, isUpdate }: Props) => {
    const { styles } = useStyles();
    const { locationType, locationTypeDetail } = form.values;
    const details = locationType && DETAILS[locationType];
    return (
      <View style={styles.step}>
        <KivDropdown
          {...getFieldState('locationType', form)}
          label={{ name: getStepText(step, t('create.location.choose.location.type')), isRequire: true }}
          placeholder={t('create.location.location.type')}
          title={t('create.location.choose.location.type')}
          data={LOCATION_TYPE_DROPDOWN}
          values={locationType ? [locationType] : []}
          onChangeValue={([chosen]: MAIN_LOCATION_TYPE[]) => {
            if (chosen !== locationType)
              form.setValues({ locationType: chosen, locationTypeDetail: undefined });
          }}
          disabled={isUpdate}
        />
        {details && (
          <KivDropdown
            key={locationType}
            {...getFieldState('locationTypeDetail', form)}
            placeholder={t('create.location.location.type.detail')}
            title={t('create.location.location.type.detail')}
            data={details}
            multiple
            values={locationTypeDetail ? locationTypeDetail.split(',') : []}
            onChangeValue={(chosen: string[]) => form.setValues({ locationTypeDetail: chosen.join(',') })}
          />
        )}
      </View>
    );
  },
  (prevProps, nextProps) =>
    prevProps.isUpdate === nextProps.isUpdate &&
    areEqualFormik({ keysForUpdate: ['locationType', 'locationTypeDetail'], prevProps, nextProps }),
);
