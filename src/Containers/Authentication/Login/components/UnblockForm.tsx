/*
 * Shows why an account is blocked and collects an email address and a message for the request to
 * unblock it. The typed address lives in local state and the message in a draft, while progress,
 * error and sending belong to the parent. Submitting hands the parent the address, the message and
 * the draft's `keepText`, to be called once the request has gone through.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { KivIcon } from '@/Components/KivIcon';
import { KivInput } from '@/Components/KivInput';
import { KivText } from '@/Components/KivText';
import { REASON_TYPE } from '@/Config/blockReasons';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { KeyboardScrollView } from '@/Device/keyboard';
import { useTextDraft } from '@/HOOK/useTextDraft';
import { t } from '@/Locales';
import { getReasonText } from '@/State/Notification';
import { Colors, Size, TEXT_TYPE } from '@/Themes';
import { validateEmail } from '@/Utils/validation';

import { LogoBar } from './LogoBar';
import { useStyles } from './styles';

export type UnblockFormProps = {
  email: string;
  /** A free text and comma-separated keys that tell why the account is blocked. */
  blockMessage: string;
  blockKey: string;
  /**
   * While true, both fields are locked and the send button shows that it is loading.
   */
  isSubmitting: boolean;
  /**
   * Empty when there is no error: no message is shown then, and typing does not call `clearError`.
   */
  submitError: string;
  clearError: () => void;
  /**
   * `email` arrives trimmed. `onSent` is for success only, and is called without an argument.
   */
  onSubmit: (email: string, text: string, onSent: () => void) => void;
  onClosePressed: () => void;
};

export function UnblockForm(props: UnblockFormProps) {
  const { styles, dynamicColors } = useStyles();
  const { blockKey, blockMessage, submitError, clearError } = props;
  // The prop only sets the first value; if it changes later, the field keeps what it holds.
  const [emailInput, setEmailInput] = useState(props.email);
  // The key uses the account's address, not the typed one, so editing the email field does not
  // switch to another draft.
  const { text, keepText } = useTextDraft(`unblock-${props.email}`);
  const email = emailInput.trim();
  const reasons = getReasonText({
    reasonKey: blockKey,
    otherReason: blockMessage,
    type: REASON_TYPE.BLOCK_USER,
    ignoreColon: true,
  });

  // Wraps a setter for either field, so that an old error disappears as soon as the user corrects
  // something. With no error shown, the parent is not called.
  const change = (set: (typed: string) => void) => (typed: string) => {
    set(typed);
    if (submitError) clearError();
  };

  // Sending needs a non-empty message and a valid trimmed address.
  // `keyboardShouldPersistTaps="handled"` lets the first tap on the button count while the
  // keyboard is open; otherwise that tap would only close the keyboard.
  return (
    <View style={styles.page}>
      <LogoBar>
        <KivButton
          type={BUTTON_TYPE.ONLY_TEXT_SMALL}
          isOnlyIcon
          icon="back"
          textColor={dynamicColors.black}
          style={styles.barLeft}
          accessibilityLabel={t('control.back')}
          onPress={props.onClosePressed}
        />
      </LogoBar>
      <KeyboardScrollView
        extra={Size.sizeHeight(90)}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      >
        <View style={styles.title}>
          <KivIcon name="locked" size={Size.width24} color={dynamicColors.black} />
          <KivText type={TEXT_TYPE.HEADING_4} accessibilityRole="header" style={styles.titleText}>
            {t('auth.blocked.report.title')}
          </KivText>
        </View>
        <KivText style={styles.grey}>{t('auth.blocked.report.reason.title')}</KivText>
        <KivText style={styles.reasons}>{reasons.trim()}</KivText>
        <KivText style={styles.grey}>{t('auth.blocked.report.notice')}</KivText>
        <KivInput
          label={{ name: t('auth.blocked.report.email') }}
          value={emailInput}
          editable={!props.isSubmitting}
          onChangeText={change((typed) => setEmailInput(typed.toLowerCase()))}
          autoCapitalize="none"
          autoComplete="email"
          containerInputStyle={styles.field}
        />
        <KivInput
          label={{ name: t('auth.blocked.report.content') }}
          value={text}
          // What is written while it is on its way would be lost.
          editable={!props.isSubmitting}
          onChangeText={change(keepText)}
          multiline
          numberOfLines={4}
          style={styles.feedback}
          containerInputStyle={styles.field}
        />
        {!!submitError && (
          <KivText color={Colors.sunsetOrange} aria-live="polite" style={styles.error}>
            {submitError}
          </KivText>
        )}
        <KivButton
          type={BUTTON_TYPE.SOLID}
          disabled={!text || !validateEmail(email)}
          loading={props.isSubmitting}
          onPress={() => props.onSubmit(email, text, keepText)}
        >
          {t('common.send')}
        </KivButton>
      </KeyboardScrollView>
    </View>
  );
}
