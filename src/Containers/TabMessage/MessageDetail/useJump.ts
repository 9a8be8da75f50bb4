import { useEffect, useRef } from 'react';

import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { t } from '@/Locales';
import type { MessageRecord } from '@/State/Message';
import { showErrorMessage } from '@/Utils/flashMessage';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';

type Options = Pick<Props, 'getMessages'> & {
  conversationCode: string;
  messagesToShow: MessageRecord[];
  showRow: (messageId: string) => boolean;
  listKey: number;
};

type Jump = {
  toId: string;
  /** Of all who show that it is under way. */
  whenDone: (() => void)[];
  controller: AbortController;
  /** Where the list stood. */
  start: number;
};

/** Points by which the list has to move before that means that somebody reads on. */
const READS_ON = 100;
/** Milliseconds until the rows of what has come are drawn. */
const DRAWN_AFTER = 500;

/**
 * The jump to a quoted message, which may have to be loaded with all that stand between. That can take long: whoever
 * scrolls, leaves or presses another quote meanwhile has given it up.
 */
export const useJump = (options: Options) => {
  const { conversationCode, messagesToShow, showRow, listKey } = options;
  const data = useDataToRef(options);
  const underway = useRef<Jump>(undefined);
  const offset = useRef(0);

  const handlers = useHandlers({
    END_JUMP(): void {
      const jump = underway.current;
      underway.current = undefined;
      jump?.controller.abort();
      for (const tell of jump?.whenDone ?? []) tell();
    },
    SCROLL_TO_MESSAGE(toId: string, onDone = () => undefined as void): void {
      if (underway.current?.toId === toId) return void underway.current.whenDone.push(onDone);
      handlers.END_JUMP();
      if (showRow(toId)) return onDone();
      const controller = new AbortController();
      const jump: Jump = { toId, whenDone: [onDone], controller, start: offset.current };
      underway.current = jump;
      const fail = (error?: unknown) => {
        if (underway.current !== jump) return;
        handlers.END_JUMP();
        if (error) tellFailure(error);
        else showErrorMessage({ message: t('post.content.not.available') });
      };
      const callback = (error?: unknown) => (error ? fail(error) : void setTimeout(fail, DRAWN_AFTER));
      data.current.getMessages({ conversationCode, toId, controller, callback });
    },
    NOTE_SCROLLING(y: number): void {
      offset.current = y;
      if (underway.current && Math.abs(y - underway.current.start) > READS_ON) handlers.END_JUMP();
    },
  });

  // A list that begins anew tells of no scrolling.
  useEffect(() => handlers.NOTE_SCROLLING(0), [listKey, handlers]);
  useEffect(() => {
    if (underway.current && showRow(underway.current.toId)) handlers.END_JUMP();
  }, [messagesToShow, showRow, handlers]);
  return handlers;
};
