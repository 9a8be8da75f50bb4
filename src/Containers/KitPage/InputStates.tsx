/*
 * Draws three blocks of sample controls: fields in fixed states, switches and marks bound to one
 * flag, and two dialogs opened by buttons. The fields keep no state here, whereas the other two
 * blocks hold their own, so a press in one does not touch the other. An answer from either dialog
 * ends up in the title of its block.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { CheckBox } from '@/Components/CheckBox';
import { KivButton } from '@/Components/KivButton';
import { KivChooseCountry } from '@/Components/KivChooseCountry';
import { KivDateTimePickerModal } from '@/Components/KivDateTimePickerModal';
import { KivDropdown } from '@/Components/KivDropdown';
import { KivInput } from '@/Components/KivInput';
import { KivText } from '@/Components/KivText';
import { ModalInput } from '@/Components/ModalInput';
import { RadioButton } from '@/Components/RadioButton';
import { Row } from '@/Components/Row';
import { ShadowView } from '@/Components/ShadowView';
import { Switch } from '@/Components/Switch';
import { SwitchSettingRow } from '@/Components/SwitchSettingRow';
import { STAY_TYPE_DROPDOWN } from '@/Config/placeTypeChoices';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { t } from '@/Locales';
import { Colors } from '@/Themes';
import { dayjs } from '@/Utils/dayjs';

import { Section } from './Section';

/**
 * Overrides the start alignment and the gap of 12 that `Section` gives, so the fields fill the
 * width.
 */
const stretched = { alignItems: 'stretch', gap: 20 } as const;
/**
 * The locked field with suggestions holds the value '0', which matches this one entry; change both
 * together.
 */
const CURRENCIES = [{ value: '0', label: 'VND' }];

const States = () => (
  <Section title="States" style={stretched}>
    <KivInput
      label={{ name: t('common.location'), icon: { name: 'info-1' } }}
      leftIconProps={{ name: 'location' }}
      hintText={t('create.plan.description.date')}
    />
    <KivInput
      multiline
      numberOfLines={4}
      style={{ height: 100, paddingTop: 12 }}
      placeholder={t('common.description')}
    />
    <KivInput editable={false} value={t('common.location')} />
    <KivInput touched message={t('common.required')} />
    <KivInput editable={false} suggestions={CURRENCIES} value="0" useI18nKey={false} />
    <KivDropdown disabled data={STAY_TYPE_DROPDOWN} values={[STAY_TYPE_DROPDOWN[0].id]} />
    <KivChooseCountry disabled placeholder={t('common.choose.country')} />
  </Section>
);

function Marks() {
  // The marks come in pairs, one with the flag and one with its opposite, so both looks are on
  // screen whichever value it has.
  const [isOn, setIsOn] = useState(true);
  // Flips the flag and ignores any value it is handed. The green switch shows `!isOn`, so giving
  // it `setIsOn`, as the first row has, would store its value without turning it round.
  const toggle = () => setIsOn(!isOn);
  return (
    <Section title="Switch and marks" style={stretched}>
      <SwitchSettingRow title={t('common.notification')} active={isOn} onChangeValue={setIsOn} />
      <SwitchSettingRow title={t('common.notification')} />
      <Switch
        active={!isOn}
        activeColor={Colors.harlequin}
        accessibilityLabel="Green"
        onChangeValue={toggle}
      />
      <Row justifyContent="flex-start" style={{ gap: 12 }} accessibilityRole="checkbox" onPress={toggle}>
        <CheckBox selected={isOn} />
        <CheckBox selected={!isOn} />
        <RadioButton selected={isOn} />
        <RadioButton selected={!isOn} />
        <KivText>{t('common.free')}</KivText>
      </Row>
      <ShadowView style={{ padding: 16, borderRadius: 12 }}>
        <KivText>ShadowView</KivText>
      </ShadowView>
    </Section>
  );
}

function Dialogs() {
  // One value for both dialogs, so at most one is open; undefined means neither.
  const [open, setOpen] = useState<'text' | 'time'>();
  const [answer, setAnswer] = useState('');
  const close = () => setOpen(undefined);
  // Both dialogs answer with text: the time one formats its date first, so five past nine becomes
  // '09:05'. Cancelling calls `close` alone and leaves the former answer in the title.
  const take = (text: string) => {
    setAnswer(text);
    close();
  };
  return (
    <Section title={`Dialogs: ${answer}`}>
      <View style={{ flexDirection: 'row', gap: 12 }}>
        <KivButton type={BUTTON_TYPE.OUTLINE_SMALL} onPress={() => setOpen('text')}>
          {t('messenger.more.rename.group')}
        </KivButton>
        <KivButton type={BUTTON_TYPE.OUTLINE_SMALL} onPress={() => setOpen('time')}>
          12:00
        </KivButton>
      </View>
      <ModalInput
        isVisible={open === 'text'}
        title={t('messenger.more.rename.group')}
        submitText={t('common.save')}
        onCloseModal={close}
        onSubmit={take}
      />
      <KivDateTimePickerModal
        mode="time"
        isVisible={open === 'time'}
        onCancel={close}
        onConfirm={(date) => take(dayjs(date).format('HH:mm'))}
      />
    </Section>
  );
}

/** Fields, marks and dialogs in the states that the form does not reach. */
export const InputStates = () => (
  <>
    <States />
    <Marks />
    <Dialogs />
  </>
);
