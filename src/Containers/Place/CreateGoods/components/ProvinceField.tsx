import { View } from 'react-native';

import { KivInputSearch } from '@/Components/KivInputSearch';
import { MessageValidate } from '@/Components/MessageValidate';
import { Label } from '@/Components/PlaceForm';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { getFieldState } from '@/Utils/forms';

import { useStyles } from '../CreateGoods.styles';
import type { GoodsForm } from '../form';
import type { Province } from '../useProvince';

type Props = { form: GoodsForm; province: Province };

/** Where the price was seen. */
export const ProvinceField = withMemo(({ form, province }: Props) => {
  const { styles } = useStyles();
  return (
    <View
      style={styles.field}
      onLayout={({ nativeEvent: { layout } }) => province.setTop(layout.y + layout.height)}
    >
      <Label text={t('common.location')} require />
      <View>
        <KivInputSearch
          value={form.values.adName}
          placeholder={t('common.province.city')}
          onChangeText={province.ON_CHANGE_TEXT}
        />
        {!province.q && <MessageValidate {...getFieldState('adId', form)} />}
      </View>
    </View>
  );
});
