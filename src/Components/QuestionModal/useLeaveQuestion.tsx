import { StackActions, useNavigation, useRoute, type NavigationAction } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { useOpening } from '@/Components/modalKit/useOpening';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { t } from '@/Locales';
import { Colors, Images } from '@/Themes';

import { QuestionModal, type QuestionModalProps } from '.';

type Options = Pick<QuestionModalProps, 'questionText' | 'approveBtnText' | 'rejectBtnText'> & {
  /** Asks in another way than by the question. What it gets leaves the screen, the way the user wanted to. */
  open?: (goOn: () => void) => void;
} & Subject;

type Subject =
  | {
      /** While it is on its way nothing can be taken back: the question says so. */
      form: { isChanged: boolean; isSubmitting: boolean };
      isNeeded?: boolean;
    }
  | {
      form?: undefined;
      /** Whether leaving would lose something. */
      isNeeded: boolean;
    };

/**
 * Asks before the user leaves the screen, by whatever way: its header, the system's or the browser's "back", a
 * notice. A log-out is not held up. `leave` goes without a question, for after saving.
 */
export const useLeaveQuestion = (options: Options) => {
  const { form, isNeeded = form?.isChanged, rejectBtnText = t('common.no') } = options;
  const { questionText = t('post.back.edit.post'), approveBtnText = t('common.discard.change') } = options;
  const isSending = !!form?.isSubmitting;
  const navigation = useNavigation();
  const route = useRoute();
  const question = useOpening();
  const data = useDataToRef({ isNeeded: isNeeded || isSending, open: isSending ? undefined : options.open });
  const held = useRef<NavigationAction>(undefined);
  const isFree = useRef(false);

  const { goOn, leave } = useHandlers({
    goOn() {
      const action = held.current;
      held.current = undefined;
      if (!action) return;
      isFree.current = true;
      navigation.dispatch(action);
      // Another screen that would go with this one may have kept both.
      isFree.current = false;
    },
    /**
     * `go` opens what comes next. When the user is on another screen by now, this one goes from behind it and nothing
     * moves: a form that waited there would be sent once more.
     */
    leave(go: () => void = navigation.goBack) {
      isFree.current = true;
      const { key: target, routes } = navigation.getState()!;
      if (navigation.isFocused()) go();
      else if (routes.some(({ key }) => key === route.key))
        navigation.dispatch({ ...StackActions.pop(), target });
    },
  });

  const { open, close } = question;
  useEffect(() => {
    if (isSending) return;
    // It has failed while the user was reading that it is being sent: a "Yes" to that would lose it.
    held.current = undefined;
    close();
  }, [isSending, close]);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        const { action } = event.data;
        if (isFree.current || !data.current.isNeeded || action.type === 'RESET') return;
        event.preventDefault();
        held.current = action;
        if (data.current.open) data.current.open(goOn);
        else open();
      }),
    [navigation, data, goOn, open],
  );

  const renderLeaveQuestion = () =>
    question.isNeeded && (
      <QuestionModal
        visible={question.isVisible}
        questionText={isSending ? t('post.back.while.sending') : questionText}
        approveBtnText={isSending ? t('common.yes') : approveBtnText}
        rejectBtnText={rejectBtnText}
        sourceImage={Images.question}
        colorApproveBtn={Colors.sunsetOrange}
        onApprove={goOn}
        onReject={question.close}
        onCloseModal={question.close}
      />
    );
  return { leave, renderLeaveQuestion };
};
