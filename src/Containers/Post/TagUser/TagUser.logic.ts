import { useState } from 'react';

import { MAX_TAGGED_USERS } from '@/Config/postLimits';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useDebounced } from '@/HOOK/useDebounced';
import { useHandlers } from '@/HOOK/useHandlers';
import { usePages } from '@/HOOK/usePages';
import { t } from '@/Locales';
import { goBack } from '@/Navigation/service';
import type { DraftUser } from '@/State/PostDraft';
import { showErrorMessage } from '@/Utils/flashMessage';

import type { Props } from '.';

/** As long as somebody pauses between two words. */
const PAUSE = 500;

export const useTagUserLogic = (props: Props) => {
  const { friendList, friendTotal, getFriendList } = props;
  const [listSelected, setSelected] = useState<readonly DraftUser[]>(
    props.route.params.listUserSelected ?? [],
  );
  const [q, setKeyword] = useState('');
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
    ON_SEARCH: useDebounced(setKeyword, PAUSE),
    ON_PRESS_USER: (user: DraftUser) =>
      setSelected((former) => {
        const others = former.filter(({ id }) => id !== user.id);
        return others.length < former.length ? others : [...former, user];
      }),
    ON_REMOVE_SELECTED: (userId: number) => setSelected((former) => former.filter(({ id }) => id !== userId)),
    ON_NEXT() {
      const { navigation, route, listSelected: chosen } = data.current;
      if (chosen.length > MAX_TAGGED_USERS) {
        showErrorMessage({ message: t('errors.limit.200.people') });
        return;
      }
      if (!navigation.isFocused()) return;
      route.params.onNext([...chosen]);
      goBack();
    },
  });

  return { listSelected, pages, handlers };
};
