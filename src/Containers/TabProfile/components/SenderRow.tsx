import { AvatarUser } from '@/Components/AvatarUser';
import { FORMAT_DATE_TO_SHOW_SHORT } from '@/Constants/dateFormats';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Images } from '@/Themes';
import { formatDate } from '@/Utils/dates';

type Props = { name: string; avatar?: string | null; /** Null shows none. */ date?: string | null };

/** Who writes, and when. Without a picture it is the app's team; without a day, today. */
export const SenderRow = withMemo(({ name, avatar, date }: Props) => (
  <AvatarUser
    name={name}
    urlAvatar={avatar === undefined ? Images.logoTav : avatar || Images.avatarDefault}
    date={date === null ? undefined : formatDate(date ?? new Date(), FORMAT_DATE_TO_SHOW_SHORT())}
  />
));
