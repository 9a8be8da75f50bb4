/*
 * Has people picked, creates a conversation with them and opens it. `ContactsPicker` hands the
 * chosen ones to `ON_DONE`, and `isCreating` tells it that a request is under way until the
 * callback comes.
 */
import { useState } from 'react';

import type { ChosenUser } from '../components/ChosenUsers';
import { ContactsPicker } from '../components/ContactsPicker';
import { openNewConversation } from '../components/openNewConversation';
import { keyboard } from '@/Device/keyboard';
import { useHandlers } from '@/HOOK/useHandlers';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { noteScreen } from '@/Navigation/service';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';

/** Chooses at least two people to talk with. */
export const NewGroupMessage = withMemo(({ navigation, route, createConversation }: Props) => {
  const [isCreating, setIsCreating] = useState(false);
  // Without parameters nobody is chosen beforehand; with a `targetUser` that person counts as the
  // first one.
  const { targetUser } = route.params ?? {};
  const { ON_DONE } = useHandlers({
    ON_DONE(users: readonly ChosenUser[]) {
      // Taken before the request, since the answer may come after the user has left, and the new
      // conversation must not open over another screen then.
      const isStillHere = noteScreen();
      setIsCreating(true);
      keyboard.dismiss();
      createConversation({
        targetUserIds: users.map(({ id }) => id),
        callback(error, conversationCode) {
          // Released before the error is looked at, so that a failure leaves the picker ready for
          // another try.
          setIsCreating(false);
          if (error) tellFailure(error);
          else if (conversationCode && isStillHere()) openNewConversation(navigation, conversationCode);
        },
      });
    },
  });
  return (
    <ContactsPicker
      title={t('common.new.group')}
      doneLabel={t('common.done')}
      fewest={2}
      firstChosen={targetUser && [targetUser]}
      isSending={isCreating}
      onDone={ON_DONE}
      autoFocus
    />
  );
});
