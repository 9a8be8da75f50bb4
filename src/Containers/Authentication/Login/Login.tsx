/*
 * Puts together three sources of logic: the form with its notices, the request to be unblocked and
 * the social sign-in. The block in the store switches between the form and the blocked view inside
 * one frame. The modals stand outside that switch, each opened by a flag from the logic that owns
 * it.
 */
import { QuestionModal } from '@/Components/QuestionModal';
import { useLoginSocial } from '@/HOOK/useLoginSocial';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Images } from '@/Themes';

import type { Props } from '.';
import { AuthenticationFrame, FromFirstUse } from '../components';
import {
  Blocked,
  LoginForm,
  ModalNoPasswordWithSocialAccount,
  ModalPermanentLock,
  ReportModal,
  ReportSuccessModal,
} from './components';
import { useLoginLogic } from './Login.logic';
import { useStyles } from './Login.styles';
import { useUnblockRequest } from './useUnblockRequest';

/** Signs in with a password; for a blocked account it shows the way to ask for help instead. */
export const Login = withMemo((props: Props) => {
  const { styles } = useStyles();
  // What is left in formLogic is the form, the password ref and the props of both fields, which
  // LoginForm takes as they are.
  const { notices, handlers, ...formLogic } = useLoginLogic(props);
  const unblock = useUnblockRequest(props);
  // A permanent lock found by a social sign-in opens the same modal as one found with a password.
  const { loginSocialHandlers, loginSocialLoading } = useLoginSocial({
    onShowPermanentLockModal: handlers.ON_SHOW_PERMANENT_LOCK_MODAL,
  });
  // Shared by the form and by the modal for accounts without a password, so both start the same
  // sign-in.
  const social = {
    onGoogle: loginSocialHandlers.ON_LOGIN_GOOGLE,
    onApple: loginSocialHandlers.ON_LOGIN_APPLE,
  };
  const { blockInfo } = props;
  // blockInfo may be absent, and the double negation makes that a plain false.
  const isBlocked = !!blockInfo?.isBlocked;

  // The form state lives in useLoginLogic and not in LoginForm, so the typed address outlasts the
  // switch to the blocked view and the report can still use it. The report sends it trimmed, along
  // with the message and key of the block. The frame is busy during either kind of sign-in. For an
  // account being deleted, approving runs OPEN_ACCOUNT_DELETE with isUnlocking as its loading
  // state, while rejecting just runs HIDE_ACCOUNT_DELETED. The handlers of the notices arrive
  // merged with those of the form.
  return (
    <AuthenticationFrame
      title={t(isBlocked ? 'auth.blocked.title' : 'auth.signin')}
      isBusy={formLogic.form.isSubmitting || loginSocialLoading}
      isAtBottom={!isBlocked}
      onGoBack={handlers.ON_GO_BACK}
    >
      {isBlocked ? (
        <Blocked
          onPolicyPressed={handlers.ON_POLICY_PRESS}
          onContactPressed={unblock.handlers.ON_CONTACT_PRESS}
        />
      ) : (
        <LoginForm {...formLogic} {...social} handlers={handlers} />
      )}

      <FromFirstUse isUsed={unblock.state.isReportModalVisible}>
        <ReportModal
          isVisible={unblock.state.isReportModalVisible}
          email={formLogic.form.values.email.trim()}
          blockMessage={blockInfo?.blockMessage ?? ''}
          blockKey={blockInfo?.blockKey ?? ''}
          isSubmitting={unblock.state.isSubmittingReplyFeedback}
          submitError={unblock.state.submitReplyFeedbackError}
          clearError={unblock.handlers.CLEAR_ERROR}
          onSubmit={unblock.handlers.ON_REPORT_SUBMIT}
          onClosePressed={unblock.handlers.ON_MODAL_REPORT_CLOSE}
          onModalHide={unblock.handlers.ON_MODAL_REPORT_HIDE}
        />
      </FromFirstUse>
      <ReportSuccessModal
        isVisible={unblock.state.isReportModalSuccessVisible}
        onClosePressed={unblock.handlers.ON_MODAL_REPORT_SUCCESS_CLOSE}
      />
      <FromFirstUse isUsed={notices.isAccountDeleting}>
        <QuestionModal
          visible={notices.isAccountDeleting}
          questionText={t('auth.login.account.deleted')}
          description={t('auth.login.account.deleted.description')}
          sourceImage={Images.question}
          styleImage={styles.question}
          approveBtnText={t('auth.signin')}
          loading={notices.isUnlocking}
          onReject={handlers.HIDE_ACCOUNT_DELETED}
          onApprove={handlers.OPEN_ACCOUNT_DELETE}
        />
      </FromFirstUse>
      <FromFirstUse isUsed={notices.showPermanentLockModal}>
        <ModalPermanentLock
          isVisible={notices.showPermanentLockModal}
          onCloseModal={handlers.ON_HIDE_PERMANENT_LOCK_MODAL}
        />
      </FromFirstUse>
      <ModalNoPasswordWithSocialAccount
        visible={notices.showModalNoPasswordWithSocialAccount}
        onCloseModal={handlers.ON_HIDE_NO_PASSWORD}
        onContinueWithGoogle={social.onGoogle}
        onContinueWithApple={social.onApple}
        onCreateAccount={handlers.ON_CREATE_SOCIAL_ACCOUNT}
      />
    </AuthenticationFrame>
  );
});
