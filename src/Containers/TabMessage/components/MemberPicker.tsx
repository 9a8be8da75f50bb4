import { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import { SHORT_PAUSE, useSearchText } from '@/Components/KivInputSearch/useSearchText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { MemberRecord } from '@/State/Message';

import { UserPicker, type UserPickerProps } from './UserPicker';
import { UserRow, type UserRowProps } from './UserRow';
import { useMemberPages } from './useMemberPages';

type Props = Pick<UserPickerProps<MemberRecord>, 'title' | 'action'> & {
  conversationCode?: string;
  /** Tells which members can be chosen; without it all can. */
  isOffered?: (member: MemberRecord) => boolean;
  /** What the row of a member has beside their name and picture. */
  getRow: (member: MemberRecord) => UserRowProps;
};

/** A screen to choose one of a group's members on. */
export const MemberPicker = withMemo((props: Props) => {
  const { title, action, conversationCode, isOffered, getRow } = props;
  const [keyword, search] = useSearchText(SHORT_PAUSE);
  return (
    <UserPicker
      title={title}
      action={action}
      pages={useMemberPages(conversationCode, keyword, isOffered)}
      keyword={keyword}
      onChangeKeyword={search}
      emptyType={EMPTY_STATE_TYPE.DATA_EMPTY}
      hasListTitle={false}
      renderUser={(member) => (
        <UserRow
          name={member.name}
          avatar={member.avatar.urlTiny}
          isOnline={member.isOnline}
          hasTick={!!member.label.first1000}
          {...getRow(member)}
        />
      )}
    />
  );
});
