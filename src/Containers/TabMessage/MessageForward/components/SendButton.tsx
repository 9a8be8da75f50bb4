/*
 * Shows on one button how far the sending to one receiver has got: ready, loading, failed with a
 * retry, or sent. The state is worked out at each render from the entry the parent keeps and from
 * the store's message with that hash. If an unsent message leaves the store, the parent is told,
 * so that it can clear its entry.
 */
import { useEffect, useRef } from 'react';

import { KivButton } from '@/Components/KivButton';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { hasFailed, isUnsent, MessageSelectors } from '@/State/Message';
import { messageService } from '@/State/Message/service';
import { Colors } from '@/Themes';

import type { Forwarded } from '../useForwarding';

const useStyles = getStylesHook({ button: { width: 90, shadowOpacity: 0, elevation: 0 } });

type Props = {
  forwarded?: Forwarded;
  onSend: () => void;
  /** What had not gone out was deleted in its conversation. */
  onLost: () => void;
};

/** Follows what was sent until the service has it. What has failed is sent again, never a second time. */
export const SendButton = withMemo(({ forwarded, onSend, onLost }: Props) => {
  const { styles } = useStyles();
  // The selector hook has to run at every render, so a missing entry and 'opening' both fall back
  // to empty keys.
  const { conversationCode = '', hash = '' } = forwarded === 'opening' ? {} : (forwarded ?? {});
  const message = useAppSelector(MessageSelectors.selectOwnMessage(conversationCode, hash));
  const failed = message && hasFailed(message) ? message : undefined;
  const isUnderway = forwarded === 'opening' || (!!message && isUnsent(message) && !failed);
  const wasUnsent = useRef(false);
  // Without a dependency list this runs after each render, while the ref still holds the state of
  // the one before. The check must precede the update, which sets the flag to false once the
  // message is gone.
  useEffect(() => {
    if (!message && wasUnsent.current) onLost();
    wasUnsent.current = !!message && isUnsent(message);
  });

  // An entry whose message is no longer in the store counts as sent too, so the button stays
  // disabled.
  const isSent = !!forwarded && !isUnderway && !failed;
  return (
    <KivButton
      type={BUTTON_TYPE.SOLID_SMALL}
      color={Colors.azureRadiance}
      textColor={Colors.white}
      style={styles.button}
      loading={isUnderway}
      disabled={isSent}
      onPress={failed ? () => messageService.sendAgain(failed) : onSend}
    >
      {t(failed ? 'common.retry' : isSent ? 'common.sent' : 'common.send')}
    </KivButton>
  );
});
