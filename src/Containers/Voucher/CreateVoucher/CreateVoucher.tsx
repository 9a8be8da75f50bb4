import { View } from 'react-native';

import { FormScroll } from '@/Components/FormScroll';
import { Header } from '@/Components/Header';
import { HeaderAction } from '@/Components/Header/HeaderAction';
import { KivChooseCountry } from '@/Components/KivChooseCountry';
import { KivDropdown } from '@/Components/KivDropdown';
import { KivInput } from '@/Components/KivInput';
import { RecordPlace } from '@/Components/RecordPlace';
import { TEXT_LENGTH } from '@/Config/textLengths';
import type { TypeOfVoucherEnum } from '@/Config/placeTypes';
import { VOUCHER_TYPE_DROPDOWN } from '@/Config/vouchers';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { getFieldProps, getFieldState } from '@/Utils/forms';

import type { Props } from '.';
import { ModalSuccess } from './components/ModalSuccess';
import { Note } from './components/Note';
import { getStepLabel } from './components/steps';
import { VoucherImage } from './components/VoucherImage';
import { VoucherLocation } from './components/VoucherLocation';
import { VoucherTime } from './components/VoucherTime';
import { useCreateVoucherLogic } from './CreateVoucher.logic';
import { useStyles } from './CreateVoucher.styles';

/** Makes a voucher in nine steps, or changes one. */
export const CreateVoucher = withMemo((props: Props) => {
  const { styles } = useStyles();
  const { form, load, isLoaded, success, renderLeaveQuestion, handlers } = useCreateVoucherLogic(props);
  const { values, isChanged, isSubmitting, setValues } = form;
  const name = getFieldProps('name', form);
  const guide = getFieldProps('guide', form);
  const condition = getFieldProps('condition', form);
  const hashtag = getFieldProps('hashtag', form);
  const phone = getFieldProps('phone', form);
  const long = { multiline: true, textAlignVertical: 'top', style: styles.long } as const;

  return (
    <View style={styles.screen}>
      <Header
        title={t(props.voucherId ? 'voucher.edit' : 'common.create.voucher')}
        RightComponent={
          <HeaderAction
            disabled={!isChanged}
            loading={isSubmitting}
            onPress={() => void handlers.ON_SUBMIT()}
          >
            {t(props.voucherId ? 'common.save' : 'common.create')}
          </HeaderAction>
        }
      />
      {isLoaded ? (
        <FormScroll form={form} style={styles.scroll} contentContainerStyle={styles.content}>
          <KivChooseCountry
            label={{ name: t('common.choose.country') }}
            value={values.country}
            onChangeValue={(country) => setValues({ country })}
            containerStyle={styles.step}
          />
          <KivInput
            {...name}
            label={getStepLabel(1, 'voucher.enter.name')}
            placeholder={t('voucher.enter.name')}
            containerStyle={styles.step}
          />
          <KivDropdown
            {...getFieldState(['typeOfVoucher'], form)}
            label={getStepLabel(2, 'voucher.select.type')}
            placeholder={t('voucher.select.type')}
            title={t('voucher.select.type')}
            data={VOUCHER_TYPE_DROPDOWN}
            multiple
            values={values.typeOfVoucher}
            onChangeValue={(typeOfVoucher: TypeOfVoucherEnum[]) => setValues({ typeOfVoucher })}
            containerStyle={styles.step}
          />
          <VoucherTime form={form} />
          <VoucherImage form={form} handlers={handlers} />
          <VoucherLocation form={form} handlers={handlers} />
          <KivInput
            {...guide}
            {...long}
            label={getStepLabel(6, 'voucher.user.manual')}
            placeholder={t('voucher.enter.description.detail')}
            containerStyle={styles.step}
          />
          <KivInput
            {...condition}
            {...long}
            label={getStepLabel(7, 'voucher.condition.apply')}
            placeholder={t('voucher.enter.description.detail')}
            containerStyle={styles.step}
          />
          <KivInput
            {...hashtag}
            {...long}
            label={getStepLabel(8, 'voucher.search.keyword', false)}
            placeholder="Ex: #nhahang #khachsan #vietnam"
            containerStyle={styles.step}
          />
          <KivInput
            {...phone}
            label={getStepLabel(9, 'voucher.contact.phone.number')}
            placeholder={t('common.enter.phone.number')}
            keyboardType="phone-pad"
            maxLength={TEXT_LENGTH.MAX_PHONE_NUMBER}
            containerStyle={styles.step}
          />
          <Note />
        </FormScroll>
      ) : (
        <RecordPlace load={load} />
      )}
      {renderLeaveQuestion()}
      {success.isNeeded && <ModalSuccess isVisible={success.isVisible} onClose={success.leaveForm} />}
    </View>
  );
});
