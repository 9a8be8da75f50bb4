import type { MenuEntry } from '@/Components/MenuSheet';
import { t } from '@/Locales';

type HandlerName =
  | 'ON_NAVIGATE_TO_PROFILE'
  | 'ON_GIVE_ADMIN_RIGHT'
  | 'ON_NAVIGATE_TO_MESSAGE'
  | 'ON_BLOCK_USER'
  | 'ON_SHOW_MODAL_CONFIRM_REMOVE_MEMBER'
  | 'ON_LEAVE_PRESS';

type Options = {
  handlers: Record<HandlerName, () => void>;
  /** The member is the signed-in user. */
  isOneself: boolean;
  /** The signed-in user leads the group. */
  isGroupAdmin: boolean;
};

/** What the signed-in user can do with a member of a group. */
export const getMemberMenu = ({ handlers, isOneself, isGroupAdmin }: Options): (MenuEntry | false)[] => {
  const entry = (text: string, onPress: () => void, isDangerous = false): MenuEntry => ({
    text,
    onPress,
    isDangerous,
    isAfterHiding: true,
  });
  const profile = entry(t('common.view.profile'), handlers.ON_NAVIGATE_TO_PROFILE);
  if (isOneself)
    return [profile, entry(t('messenger.group.menu.leave.group.label'), handlers.ON_LEAVE_PRESS, true)];
  return [
    profile,
    isGroupAdmin && entry(t('common.give.admin.rights'), handlers.ON_GIVE_ADMIN_RIGHT),
    entry(t('common.inbox'), handlers.ON_NAVIGATE_TO_MESSAGE),
    entry(t('common.block'), handlers.ON_BLOCK_USER, true),
    isGroupAdmin && entry(t('common.remove.from.group'), handlers.ON_SHOW_MODAL_CONFIRM_REMOVE_MEMBER, true),
  ];
};
