/*
 * Keeps the chosen friends beside a paged search of all friends. The choice starts from the route,
 * is untouched by a new search, and goes back through onNext. The paging depends on the searched
 * text q.
 */
import { useState } from 'react';

import { useSearchText } from '@/Components/KivInputSearch/useSearchText';
import { MAX_TAGGED_USERS } from '@/Config/postLimits';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { usePages } from '@/HOOK/usePages';
import { t } from '@/Locales';
import { goBack } from '@/Navigation/service';
import type { DraftUser } from '@/State/PostDraft';
import { showErrorMessage } from '@/Utils/flashMessage';

import type { Props } from '.';

export const useTagUserLogic = (props: Props) => {
  const { friendList, friendTotal, getFriendList } = props;
  const [listSelected, setSelected] = useState<readonly DraftUser[]>(
    props.route.params.listUserSelected ?? [],
  );
  const [q, ON_SEARCH] = useSearchText();
  const data = useDataToRef({ ...props, listSelected });

  const pages = usePages(
    {
      rows: friendList,
      hasMore: friendList.length < friendTotal,
      ask: ({ offset, callback }) => getFriendList({ q, offset, callback }),
    },
    [q],
  );

  const handlers = useHandlers({
    ON_SEARCH,
    ON_PRESS_USER: (user: DraftUser) =>
      setSelected((former) => {
        // A press toggles: if the filter took nobody out, the user is new and goes to the end.
        // With [1, 2], pressing 3 gives [1, 2, 3] and pressing 1 gives [2].
        const others = former.filter(({ id }) => id !== user.id);
        return others.length < former.length ? others : [...former, user];
      }),
    ON_REMOVE_SELECTED: (userId: number) => setSelected((former) => former.filter(({ id }) => id !== userId)),
    ON_NEXT() {
      const { navigation, route, listSelected: chosen } = data.current;
      // Checked here and not while choosing, so the selection may exceed the limit until the user
      // goes on; it is kept, and nothing is handed over.
      if (chosen.length > MAX_TAGGED_USERS) {
        showErrorMessage({ message: t('errors.limit.200.people') });
        return;
      }
      // Once goBack has taken the focus away, a second press ends here.
      if (!navigation.isFocused()) return;
      route.params.onNext([...chosen]);
      goBack();
    },
  });

  return { listSelected, pages, handlers };
};
