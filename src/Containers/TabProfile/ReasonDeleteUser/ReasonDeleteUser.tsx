/*
 * Explains the deletion of an account and collects the reasons for it. Ticked reasons live in the
 * state here and the free text in a draft, and either is enough to go on. Pressing the button
 * opens the confirming dialog, which receives both and does the actual deletion.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { CheckBox } from '@/Components/CheckBox';
import { Header } from '@/Components/Header';
import { KivButton } from '@/Components/KivButton';
import { KivInput } from '@/Components/KivInput';
import { KivText } from '@/Components/KivText';
import { useOpening } from '@/Components/modalKit/useOpening';
import { REASON_LIST, type REASON_DELETE_USER } from '@/Config/account';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { KeyboardScrollView } from '@/Device/keyboard';
import { useTextDraft } from '@/HOOK/useTextDraft';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, TEXT_TYPE } from '@/Themes';

import { ConfirmDeleteAccount } from './ConfirmDeleteAccount';
import { useStyles } from './ReasonDeleteUser.styles';

/**
 * Endings of translation keys in the order of display: 'two' becomes delete.user.description.two.
 * A note added here needs its text in the translations.
 */
const NOTES = ['one', 'two', 'three', 'four', 'five', 'six', 'seven', 'eight'] as const;
/**
 * Typed as plain strings because includes on a tuple of just these two literals would refuse the
 * other notes as an argument.
 */
const WARNINGS: readonly string[] = ['two', 'seven'];

/** Tells what it means to delete the account, and asks why. */
export const ReasonDeleteUser = withMemo(() => {
  const { styles } = useStyles();
  const [selected, setSelected] = useState<readonly REASON_DELETE_USER[]>([]);
  const { text: content, keepText } = useTextDraft('delete-account');
  const [touched, setTouched] = useState(false);
  const question = useOpening();

  // Filtering the full list, not the selection, gives the order of REASON_LIST whatever the order
  // of the presses. With a, b, c in the list, pressing c and then a yields a, c.
  const reasons = REASON_LIST.map(({ id }) => id).filter((id) => selected.includes(id));
  const hasReason = reasons.length > 0 || !!content;
  // Works on the former state rather than on selected, so two presses before the next render both
  // count. A second press on the same reason takes it out again, which also keeps duplicates away.
  const toggle = (id: REASON_DELETE_USER) =>
    setSelected((former) => (former.includes(id) ? former.filter((one) => one !== id) : [...former, id]));
  const submit = () => {
    // Set before the check, so a press without a reason still marks the field as touched and its
    // message can show. It stays set: removing the last reason later brings the message back,
    // since that is worked out anew on each render.
    setTouched(true);
    if (hasReason) question.open();
  };
  // Taps are handled while the keyboard is up, so a reason or the button reacts to the first press
  // instead of losing it to closing the keyboard. The dialog has separate flags for being mounted
  // and being visible, and it stands outside the scrolled content.
  return (
    <View style={styles.screen}>
      <Header title={t('delete.user.title')} />
      <KeyboardScrollView
        extra={30}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        {NOTES.map((note) => (
          <KivText
            key={note}
            type={note === 'one' ? TEXT_TYPE.TITLE_1 : TEXT_TYPE.BODY_1}
            color={WARNINGS.includes(note) ? Colors.sunsetOrange : undefined}
          >
            {t(`delete.user.description.${note}`)}
          </KivText>
        ))}
        {REASON_LIST.map(({ id, label }) => {
          // Feeds both the announced state and the drawn box, so the two agree.
          const isSelected = selected.includes(id);
          return (
            <ButtonPreventDoubleClick
              key={id}
              ignoreHitSlop
              accessibilityRole="checkbox"
              aria-checked={isSelected}
              style={styles.reason}
              onPress={() => toggle(id)}
            >
              <KivText>{t(label)}</KivText>
              <CheckBox selected={isSelected} />
            </ButtonPreventDoubleClick>
          );
        })}
        <KivInput
          value={content}
          onChangeText={keepText}
          placeholder={t('delete.user.enter.reason')}
          accessibilityLabel={t('delete.user.enter.reason')}
          multiline
          numberOfLines={6}
          textAlignVertical="top"
          style={styles.text}
          touched={touched}
          message={hasReason ? undefined : t('common.required')}
        />
        <KivButton
          type={BUTTON_TYPE.SOLID_SMALL}
          color={Colors.sunsetOrange}
          textColor={Colors.white}
          style={styles.delete}
          onPress={submit}
        >
          {t('delete.user.title')}
        </KivButton>
      </KeyboardScrollView>
      {question.isNeeded && (
        <ConfirmDeleteAccount
          isVisible={question.isVisible}
          onCloseModal={question.close}
          content={content}
          reasonTypeList={reasons}
        />
      )}
    </View>
  );
});
