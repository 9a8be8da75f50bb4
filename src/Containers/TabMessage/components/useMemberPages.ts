/*
 * Joins the member list in the store to the paging hook. The keyword is sent with the request,
 * whereas isShown is applied to rows that have come.
 */
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { usePages } from '@/HOOK/usePages';
import { useSharedRows } from '@/HOOK/useSharedRows';
import { MessageActions, MessageSelectors, type MemberRecord } from '@/State/Message';

/** The members of a conversation, or those of them whose names hold the keyword. */
export const useMemberPages = (
  conversationCode = '',
  keyword = '',
  isShown?: (member: MemberRecord) => boolean,
) => {
  const dispatch = useAppDispatch();
  // True while the store's keyword for this conversation equals the one asked for here. It tells
  // useSharedRows whether the stored rows belong to this search or to another one.
  const isOwn = useAppSelector(MessageSelectors.selectMemberKeyword(conversationCode)) === keyword;
  const { rows, isNeeded } = useSharedRows(
    useAppSelector(MessageSelectors.selectMembers(conversationCode)),
    isOwn,
  );
  return usePages(
    {
      rows,
      isShown,
      isNeeded: !!conversationCode && isNeeded,
      // A page is asked for by its offset, and the callback reports back to usePages.
      ask: ({ offset, callback }) =>
        dispatch(MessageActions.getMessageMembersRequest({ conversationCode, q: keyword, offset, callback })),
    },
    [keyword],
  );
};
