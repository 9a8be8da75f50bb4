import { View } from 'react-native';

import { KivInput } from '@/Components/KivInput';
import { MessageValidate } from '@/Components/MessageValidate';
import { FormPage, Label } from '@/Components/PlaceForm';
import { SelectImage } from '@/Components/SelectImage';
import { TEXT_LENGTH } from '@/Config/textLengths';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { getFieldProps, getFieldState } from '@/Utils/forms';

import type { Props } from '.';
import { PriceFields } from './components/PriceFields';
import { ProvinceField } from './components/ProvinceField';
import { ProvinceList } from './components/ProvinceList';
import { useCreateGoodsLogic } from './CreateGoods.logic';
import { useStyles } from './CreateGoods.styles';

/** Tells what something costs in a province, or changes what one has told. */
export const CreateGoods = withMemo((props: Props) => {
  const { styles } = useStyles();
  const { form, isUpdate, province, renderLeaveQuestion, handlers } = useCreateGoodsLogic(props);
  const name = getFieldProps('name', form);
  const content = getFieldProps('content', form);
  return (
    <>
      <FormPage
        title={t(isUpdate ? 'contribute.edit.item' : 'contribute.add.item')}
        buttonText={t(isUpdate ? 'common.save' : 'common.create')}
        form={form}
        onSubmit={() => void handlers.ON_SUBMIT()}
      >
        <ProvinceField form={form} province={province} />
        <KivInput
          {...name}
          label={{ name: t('common.name.item'), isRequire: true }}
          placeholder={t('common.name.item')}
          maxLength={TEXT_LENGTH.MAX_GOODS_NAME}
        />
        <View>
          <Label text={t('common.images')} require />
          <SelectImage
            medias={form.values.medias}
            onSelectImage={handlers.ON_SELECT_IMAGE}
            onRemoveImage={handlers.ON_REMOVE_IMAGE}
          />
          <MessageValidate {...getFieldState('medias', form)} />
        </View>
        <PriceFields form={form} measurementData={props.measurementData} />
        <KivInput
          {...content}
          label={{ name: t('common.description') }}
          placeholder={t('contribute.description.item')}
          multiline
          textAlignVertical="top"
          maxLength={TEXT_LENGTH.MAX_DESCRIPTION_LOCATION}
          style={styles.content}
        />
        {!!province.q && (
          <ProvinceList
            province={province}
            regionList={props.regionList}
            searchRegional={props.searchRegional}
            resetRegionList={props.resetRegionList}
          />
        )}
      </FormPage>
      {renderLeaveQuestion()}
    </>
  );
});
