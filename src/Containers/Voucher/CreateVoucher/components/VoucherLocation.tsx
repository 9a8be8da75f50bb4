/*
 * Draws the fifth step of the voucher form, where places are chosen in three ways: places known to
 * the system, areas, and other places typed in by hand. What is shown comes from the form's
 * values. Searching, looking at and removing system places goes through the handlers, whereas a
 * change of areas is written straight into the form.
 */
import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { ChooseArea } from '@/Components/ChooseArea';
import { useFormMessage } from '@/Components/FormScroll/messages';
import { InputLabel } from '@/Components/InputLabel';
import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Size, TEXT_TYPE } from '@/Themes';
import { getFieldState } from '@/Utils/forms';

import type { VoucherForm, VoucherHandlers } from '../CreateVoucher.logic';
import { useStyles } from '../CreateVoucher.styles';
import { OtherPlaces } from './OtherPlaces';
import { getStepLabel } from './steps';
import { TavuroLocationItem } from './TavuroLocationItem';

type Props = { form: VoucherForm; handlers: VoucherHandlers };

/** Where the voucher counts. */
export const VoucherLocation = withMemo(({ form, handlers }: Props) => {
  const { styles, dynamicColors } = useStyles();
  // The country is passed to ChooseArea as a given that cannot be changed there, so the areas are
  // picked within the form's own country.
  const { systemLocationList, areaList, country } = form.values;
  // One field speaks for the whole step: validate puts the rule on systemLocationList, and drops
  // it as soon as one of the other places has a name or an address. Areas alone do not meet it.
  const { touched, message } = getFieldState(['systemLocationList'], form);
  const noteMessage = useFormMessage();
  // Both are needed, so that an untouched form does not open with its note in orange. While this
  // is true the note also carries the ref from useFormMessage; otherwise the ref is left off.
  const isMissing = !!touched && !!message;
  return (
    <View style={styles.step}>
      <InputLabel label={getStepLabel(5, 'plan.create.schedule')} />
      <View ref={isMissing ? noteMessage : undefined}>
        <KivText
          type={TEXT_TYPE.TIPS_2}
          color={isMissing ? Colors.sunsetOrange : dynamicColors.gray}
          accessibilityLiveRegion="polite"
        >
          {t('voucher.add.location.note')}
        </KivText>
      </View>
      <KivText type={TEXT_TYPE.TITLE_2}>{t('voucher.location.tavuro')}</KivText>
      <ButtonPreventDoubleClick
        style={styles.search}
        accessibilityLabel={t('voucher.search.location')}
        onPress={handlers.ON_CHOOSE_TAVURO_LOCATION}
      >
        <KivIcon name="search" size={Size.width18} color={dynamicColors.gray} />
        <KivText color={dynamicColors.gray}>{t('voucher.search.location')}</KivText>
      </ButtonPreventDoubleClick>
      {systemLocationList.length > 0 && (
        <View style={styles.chips}>
          <KivText>{`${t('common.being.selected')}:`}</KivText>
          {systemLocationList.map((place) => (
            <TavuroLocationItem
              key={place.id}
              item={place}
              onPressLocation={handlers.ON_PRESS_TAVURO_LOCATION}
              onRemoveLocation={handlers.ON_REMOVE_TAVURO_LOCATION}
            />
          ))}
        </View>
      )}
      <KivText type={TEXT_TYPE.TITLE_2}>{t('voucher.location.not.exist.on.tavuro')}</KivText>
      <ChooseArea
        allowChooseCountry={false}
        defaultCountry={country}
        defaultAreaList={areaList}
        onChangeAreaList={(choice) => form.setValues({ areaList: choice.areaList })}
      />
      <OtherPlaces form={form} handlers={handlers} />
    </View>
  );
});
