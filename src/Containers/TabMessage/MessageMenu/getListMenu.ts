/*
 * Decides which rows the conversation menu has, in which order, and which of them can be used. It
 * holds no state: kind, readiness and block status go in, and finished rows with label, colour and
 * handler come out. A row that is not possible at the moment stays in its place, grey and without
 * a handler.
 */
import { BLOCK_MESSAGE_STATUS, CONVERSATION_TYPE } from '@/Config/messages';
import type { TextKey } from '@/Locales';
import type { ColorName } from '@/Themes/colors';

/** What a row does; the number is its key. */
export enum MENU_ROW {
  /**
   * The numbers do not set the order on screen; the lists returned below do.
   */
  NOTIFY,
  MEDIA,
  /**
   * One id for two actions: a group is renamed, while from a pair a new group is made.
   */
  RENAME_OR_CREATE_GROUP,
  MEMBERS,
  DELETE,
  REPORT,
  BLOCK,
  LEAVE,
}

type MenuRow = {
  id: MENU_ROW;
  iconName: string;
  label: TextKey;
  /** Missing while the entry cannot be used. */
  onPress?: () => void;
  colorName: ColorName;
};

type HandlerName =
  | 'ON_CHANGE_NOTIFY_STATUS'
  | 'ON_NAVIGATE_TO_MEDIA'
  | 'ON_RENAME_PRESS'
  | 'ON_VIEW_MEMBERS'
  | 'ON_DELETE_PRESS'
  | 'ON_LEAVE_PRESS'
  | 'ON_CREATE_GROUP'
  | 'ON_REPORT_PRESS'
  | 'ON_BLOCK_PRESS';

type Options = {
  /**
   * All the handlers are required, whichever kind of conversation it is.
   */
  handlers: Record<HandlerName, () => void>;
  /**
   * Undefined as long as the conversation is not known; the menu is then empty.
   */
  conversationType?: CONVERSATION_TYPE;
  /** The other user is there. */
  targetIsReady: boolean;
  /** Whether one of the two has blocked the other. */
  blockStatus: BLOCK_MESSAGE_STATUS;
};

/** What can be done with a conversation of this kind. */
export const getListMenu = (options: Options): MenuRow[] => {
  const { handlers, conversationType, targetIsReady, blockStatus } = options;
  // Leaving and blocking stand out in crimson, the rest is black.
  const row = (id: MENU_ROW, iconName: string, label: TextKey, onPress: () => void): MenuRow => ({
    id,
    iconName,
    label,
    onPress,
    colorName: id === MENU_ROW.LEAVE || id === MENU_ROW.BLOCK ? 'crimson' : 'black',
  });
  // Works on a copy and replaces the colour as well, so a block row that cannot be used is grey
  // and not crimson.
  const onlyIf = (isPossible: boolean, given: MenuRow): MenuRow =>
    isPossible ? given : { ...given, onPress: undefined, colorName: 'gray' };

  const notify = row(
    MENU_ROW.NOTIFY,
    'notification-off',
    'messenger.menu.notify.label',
    handlers.ON_CHANGE_NOTIFY_STATUS,
  );
  const media = row(MENU_ROW.MEDIA, 'picture-1', 'messenger.menu.media.label', handlers.ON_NAVIGATE_TO_MEDIA);
  const remove = row(
    MENU_ROW.DELETE,
    'trash',
    'messenger.menu.conversation.delete.label',
    handlers.ON_DELETE_PRESS,
  );
  const { RENAME_OR_CREATE_GROUP, MEMBERS, REPORT, BLOCK, LEAVE } = MENU_ROW;

  switch (conversationType) {
    // Neither readiness nor block status matters here, since both are about a single other user.
    case CONVERSATION_TYPE.GROUP:
      return [
        notify,
        media,
        row(
          RENAME_OR_CREATE_GROUP,
          'pen-edit',
          'messenger.group.menu.rename.label',
          handlers.ON_RENAME_PRESS,
        ),
        row(MEMBERS, 'group', 'messenger.group.menu.member.label', handlers.ON_VIEW_MEMBERS),
        remove,
        row(LEAVE, 'logout', 'messenger.group.menu.leave.group.label', handlers.ON_LEAVE_PRESS),
      ];
    // With a ready user and TO_BLOCK, making a group and blocking are off while reporting stays
    // possible. With IS_BLOCKED just making a group is off. If the user is not ready all three are
    // off, but notifications, media and deletion remain.
    case CONVERSATION_TYPE.PAIR:
      return [
        notify,
        media,
        onlyIf(
          targetIsReady && blockStatus === BLOCK_MESSAGE_STATUS.NONE,
          row(RENAME_OR_CREATE_GROUP, 'group', 'messenger.create.group.label', handlers.ON_CREATE_GROUP),
        ),
        remove,
        onlyIf(
          targetIsReady,
          row(REPORT, 'warning', 'messenger.menu.report.label', handlers.ON_REPORT_PRESS),
        ),
        onlyIf(
          targetIsReady && blockStatus !== BLOCK_MESSAGE_STATUS.TO_BLOCK,
          row(BLOCK, 'block', 'messenger.menu.block.label', handlers.ON_BLOCK_PRESS),
        ),
      ];
    // There is no other user to report or block here, and deletion and muting are not offered
    // either.
    case CONVERSATION_TYPE.SYSTEM:
      return [media];
    default:
      return [];
  }
};
