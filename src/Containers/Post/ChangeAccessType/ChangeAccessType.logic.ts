import { useEffect, useState } from 'react';

import type { ACCESS_TYPE } from '@/Config/posts';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { goBack, noteScreen } from '@/Navigation/service';
import { getPostSubject } from '@/State/Post';
import { endAttempts } from '@/Utils/retryOffers';

import type { Props } from '.';

export const useChangeAccessTypeLogic = (props: Props) => {
  const [chosen, setChosen] = useState<ACCESS_TYPE>();
  const accessType = chosen ?? props.postDetail?.accessType;
  const subject = getPostSubject(props.route.params.targetId);
  // The whole post goes along: sent before a change that is on its way has arrived, it would undo that one.
  const canSubmit = !!props.postDetail && !!accessType && !props.isUpdating;
  const data = useDataToRef({ ...props, accessType, subject, canSubmit });

  const handlers = useHandlers({
    ON_CHANGE_ACCESS_TYPE: (choice: ACCESS_TYPE) => () => {
      endAttempts(data.current.subject);
      setChosen(choice);
    },

    ON_SUBMIT() {
      const { route, postDetail, accessType: sent, canSubmit: isReady, updatePost } = data.current;
      if (!postDetail || !isReady) return;
      const { content, backgroundPost, mediaContents } = postDetail;
      const isStillHere = noteScreen();
      updatePost({
        id: route.params.targetId,
        input: { accessType: sent, content, backgroundPost },
        medias: mediaContents,
        callback: (error) => {
          // Who has chosen anew meanwhile is not done yet.
          if (!error && isStillHere() && data.current.accessType === sent) goBack();
        },
      });
    },
  });

  // "Done" is the retry here: the offer of a failed attempt would send the former choice.
  useEffect(() => endAttempts(subject), [subject]);

  return { accessType, canSubmit, handlers };
};
