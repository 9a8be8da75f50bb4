/*
 * Turns the status of a message into the name, colour and size of an icon; the glyph alone depends
 * on the input.
 */
import { MESSAGE_STATUS } from '@/Config/messages';
import { Colors, Size } from '@/Themes';

const getStatusGlyph = (status: MESSAGE_STATUS | undefined, isReceived: boolean) => {
  switch (status) {
    case MESSAGE_STATUS.FAILURE:
    case MESSAGE_STATUS.UPLOAD_MEDIA_FAILURE:
      return 'info-1-outline';
    case MESSAGE_STATUS.SENT:
    case MESSAGE_STATUS.RECEIVED:
      // The flag decides here, not the status: SENT with isReceived true gives 'received-1',
      // RECEIVED with false gives 'sent'.
      return isReceived ? 'received-1' : 'sent';
    // Takes in undefined too.
    default:
      return 'send-loading';
  }
};

/** How far the user's own message has come. */
export const getStatusIcon = (status: MESSAGE_STATUS | undefined, isReceived: boolean) => ({
  name: getStatusGlyph(status, isReceived),
  color: Colors.gray,
  size: Size.font14,
});
