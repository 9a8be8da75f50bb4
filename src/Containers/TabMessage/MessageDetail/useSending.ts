import { LAYOUT_ANIMATION_TYPE } from '@/Constants/press';
import { MESSAGE_TYPE } from '@/Config/messages';
import { lifecycle } from '@/Device/lifecycle';
import { useHandlers } from '@/HOOK/useHandlers';
import type { MessageAttachment, MessageRecord } from '@/State/Message';
import { messageService } from '@/State/Message/service';
import type { StickerRecord } from '@/State/Sticker';
import { getCurrentUserInfo } from '@/Utils/currentUser';
import { setLayoutAnimation } from '@/Utils/layout';

import { createMessage } from '../newMessage';
import { getMediaRuns, readContent, readSticker } from './outgoing';

/** How long the picker takes to close, in milliseconds. */
const AFTER_PICKING = 500;

type Options = { conversationCode: string; scrollToTop: () => void };

/** What the user writes goes to the message service, which shows it at once and sends it in its turn. */
export const useSending = ({ conversationCode, scrollToTop }: Options) => {
  type Content = Parameters<typeof createMessage>[2] & { messageType: MESSAGE_TYPE };
  const send = ({ messageType, ...content }: Content, replyMessage?: MessageRecord) => {
    const message = createMessage(conversationCode, messageType, content, replyMessage);
    if (message) messageService.addMessage(message);
  };

  return useHandlers({
    ON_SEND_TEXT_MESSAGE(given: string, replyMessage?: MessageRecord) {
      const text = given.trim();
      if (!text) return;
      lifecycle.nextFrame(scrollToTop);
      send(readContent(text), replyMessage);
    },
    ON_SEND_MEDIA_MESSAGE(medias: MessageAttachment[], replyMessage?: MessageRecord) {
      lifecycle.nextFrame(scrollToTop);
      setTimeout(() => {
        for (const attachments of getMediaRuns(medias))
          send({ messageType: MESSAGE_TYPE.MEDIA, attachments }, replyMessage);
      }, AFTER_PICKING);
    },
    ON_SEND_STICKER_MESSAGE(sticker: StickerRecord, replyMessage?: MessageRecord) {
      lifecycle.nextFrame(scrollToTop);
      send(readSticker(sticker), replyMessage);
    },
    ON_RETRY_MESSAGE(message: MessageRecord) {
      setLayoutAnimation(LAYOUT_ANIMATION_TYPE.EASE_IN_EASE_OUT);
      messageService.sendAgain(message);
    },
    ON_TYPING(isTyping: boolean) {
      const user = getCurrentUserInfo();
      if (!user?.id) return;
      const typing = { conversationCode, user: { id: user.id, name: user.name } };
      if (isTyping) messageService.startTyping(typing);
      else messageService.stopTyping(typing);
    },
  });
};
