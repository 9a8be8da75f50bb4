/*
 * Tells how the sending of a comment goes and offers what can be done when it fails. The status
 * alone picks the form: nothing once it is posted, a grey text while it is under way, and
 * otherwise a message with actions. Retrying and deleting are left to the owner, who passes the
 * next status in.
 */
import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivText } from '@/Components/KivText';
import { MessageValidate } from '@/Components/MessageValidate';
import { COMMENT_STATUS } from '@/Config/community';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, KivStyleSheet, TEXT_TYPE } from '@/Themes';

type SendingLineProps = {
  status: COMMENT_STATUS;
  onRetry: () => void;
  /** Gives up what could not be sent. */
  onDelete?: () => void;
};

/**
 * The line and its actions share a least height, so the line doesn't collapse when the waiting
 * text takes the place of the buttons.
 */
const styles = KivStyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', minHeight: 34, columnGap: 16 },
  action: { minHeight: 34, justifyContent: 'center' },
  message: { marginTop: 0 },
});

/**
 * Has only the two statuses of waiting; the check before the lookup narrows `status` to them.
 */
const WAITING = {
  [COMMENT_STATUS.POSTING]: 'common.posting',
  [COMMENT_STATUS.UPDATING]: 'common.updating',
} as const;

/** Below a comment until the server has it: how its sending goes. */
export const SendingLine = withMemo(({ status, onRetry, onDelete }: SendingLineProps) => {
  if (status === COMMENT_STATUS.POSTED) return null;
  if (status === COMMENT_STATUS.POSTING || status === COMMENT_STATUS.UPDATING)
    return (
      <View style={styles.line}>
        <KivText type={TEXT_TYPE.TIPS_2} color={Colors.gray}>
          {t(WAITING[status])}
        </KivText>
      </View>
    );
  // What gets here is neither posted nor on its way. `GONE` shows its message without a press,
  // since no retry is offered for it; any other status makes the message itself the retry button.
  // Deleting is offered in both cases, if `onDelete` is given.
  return (
    <View style={styles.line}>
      {status === COMMENT_STATUS.GONE ? (
        <MessageValidate message={t('comment.gone')} touched containerStyle={styles.message} />
      ) : (
        <ButtonPreventDoubleClick style={styles.action} onPress={onRetry}>
          <MessageValidate message={t('common.retry')} touched containerStyle={styles.message} />
        </ButtonPreventDoubleClick>
      )}
      {onDelete && (
        <ButtonPreventDoubleClick style={styles.action} onPress={onDelete}>
          <KivText color={Colors.gray}>{t('common.delete')}</KivText>
        </ButtonPreventDoubleClick>
      )}
    </View>
  );
});
