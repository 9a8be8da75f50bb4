/*
 * Picks what the suggestion list shows and where further rows come from. There are three sources:
 * members of a conversation, friends, and places. Each is read from the store, and its request is
 * dispatched when the paging hook asks for a page. The rows then pass a filter that leaves out
 * what the text mentions already.
 */
import { weakMapMemoize } from '@reduxjs/toolkit';
import { useMemo } from 'react';

import { PAGE_LIMIT } from '@/Config/paging';
import { LOCATION_KEY_ID } from '@/Config/places';
import { MENTION_TYPE } from '@/Config/posts';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { usePages } from '@/HOOK/usePages';
import { FriendActions, FriendSelectors, type FriendEntry } from '@/State/Friend';
import { LocationActions, LocationSelectors, type LocationSearchItem } from '@/State/Location';
import { MessageActions, MessageSelectors, type MemberRecord } from '@/State/Message';
import { getCurrentUserId } from '@/Utils/currentUser';
import { getJsonMentionedObjectId } from '@/Utils/mentions';

import type { SuggestionProps } from './types';

/** The same entry for the same member, as pages need their rows. */
const toEntry = weakMapMemoize(({ id = 0, name = '', avatar, label }: MemberRecord): FriendEntry => ({
  id,
  name,
  avatar: avatar.urlTiny,
  avatarBlur: avatar.urlBlur,
  label,
}));

/**
 * Tests for the field's presence, not its value, so an entry for a person must never carry a
 * `locationType`.
 */
export const isPlace = (item: FriendEntry | LocationSearchItem): item is LocationSearchItem =>
  'locationType' in item;

/** The people or the places that the typed keyword finds. */
export const useSuggestionLogic = (props: SuggestionProps) => {
  const { mentionType, conversationCode, valueMention: q = '' } = props;
  const isMentionUser = mentionType === MENTION_TYPE.USER;
  // Without a conversation code, or with an empty one, a user mention falls back to the friends.
  const isMentionMember = isMentionUser && !!conversationCode;
  const dispatch = useAppDispatch();
  const friends = useAppSelector(FriendSelectors.selectFriendList);
  const totalFriends = useAppSelector(FriendSelectors.selectFriendTotal);
  // All the sources are read on every render, whichever is shown, because hooks may not be called
  // conditionally.
  const memberRecords = useAppSelector(MessageSelectors.selectMembers(conversationCode));
  // Members are turned into the shape of friends so that one row component and one filter serve
  // both.
  const members = useMemo(() => memberRecords.map((member) => toEntry(member)), [memberRecords]);
  const places = useAppSelector(LocationSelectors.selectLocationSearch);
  const totalPlaces = useAppSelector(LocationSelectors.selectTotalLocationSearch);

  const people = isMentionMember ? members : friends;
  const rows: readonly (FriendEntry | LocationSearchItem)[] = isMentionUser ? people : places;
  const total = isMentionUser ? totalFriends : totalPlaces;
  // Only members are checked against the own id; for friends it stays undefined.
  const ownId = isMentionMember ? getCurrentUserId() : undefined;
  const mentioned = getJsonMentionedObjectId(props.originalValue);
  const pages = usePages(
    {
      rows,
      // People are looked up by id. For places the kind of place decides which id field is
      // compared, so equal ids of different kinds are not confused where their fields differ.
      isShown(item) {
        if (!isPlace(item)) return item.id !== ownId && !mentioned.userId?.[item.id];
        const keyId = LOCATION_KEY_ID[item.locationType];
        return !mentioned[keyId]?.[String(item[keyId])];
      },
      // Nobody counts the members of a conversation.
      hasMore: isMentionMember ? undefined : rows.length < total,
      // The order of the checks matters: a member mention is a user mention too, so testing for
      // users first would ask for friends in a conversation.
      ask({ offset, callback }) {
        if (isMentionMember)
          return dispatch(MessageActions.getMessageMembersRequest({ conversationCode, q, offset, callback }));
        if (isMentionUser) return dispatch(FriendActions.getFriendListRequest({ q, offset, callback }));
        // The first page of places has a limit of its own; later pages use the other one.
        const limit = offset === 0 ? PAGE_LIMIT.SINGLE : PAGE_LIMIT.MAX;
        const filter = { offset, limit, placeSearch: { q } };
        return dispatch(LocationActions.getLocationSearchRequest({ filter, callback }));
      },
    },
    [isMentionUser, q],
  );
  return { pages, isMentionUser };
};
