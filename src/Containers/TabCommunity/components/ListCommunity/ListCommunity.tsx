/*
 * Joins the paging logic of a public feed to the list that draws it, with the composer header on
 * top.
 */
import { withMemo } from '@/HOOK/wrappers/withMemo';

import type { Props } from '.';
import { FeedList } from '../FeedList';
import { Header } from '../Header';
import { useListCommunityLogic } from './ListCommunity.logic';

export const ListCommunity = withMemo((props: Props) => {
  const { pages, onPress } = useListCommunityLogic(props);
  const { type, token, currentUserAvatar } = props;
  // Without a token there is no header, so a visitor who is not logged in gets the posts alone.
  const Head = token ? <Header type={type} avatar={currentUserAvatar} onPress={onPress} /> : null;
  return <FeedList {...props} pages={pages} Head={Head} />;
});
