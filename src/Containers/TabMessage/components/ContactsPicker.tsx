import { useState } from 'react';

import type { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import { useHandlers } from '@/HOOK/useHandlers';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { RelatedUserEntry } from '@/State/RelatedUser';

import { ChosenUsers, type ChosenUser } from './ChosenUsers';
import { UserPicker } from './UserPicker';
import { UserRow } from './UserRow';
import { useUserPicker } from './useUserPicker';

type RowProps = { user: RelatedUserEntry; isChosen: boolean; onToggle: (user: ChosenUser) => void };

const ContactRow = withMemo(({ user: { id, name, avatar }, isChosen, onToggle }: RowProps) => (
  <UserRow
    name={name}
    avatar={avatar}
    isChosen={isChosen}
    onPress={() => onToggle({ id, name, avatarUrl: avatar })}
  />
));

type Props = {
  title: string;
  doneLabel: string;
  /** With fewer it cannot be done. */
  fewest: number;
  isSending?: boolean;
  /** Gets them with the last one first. */
  onDone: (users: readonly ChosenUser[]) => void;
  firstChosen?: readonly ChosenUser[];
  /** These are not offered. */
  excludedIds?: readonly (number | undefined)[];
  emptyType?: EMPTY_STATE_TYPE;
  autoFocus?: boolean;
};

const none: readonly never[] = [];

/** A screen to choose several of the people that the user knows. */
export const ContactsPicker = withMemo((props: Props) => {
  const { title, doneLabel, fewest, isSending, onDone, firstChosen = none, excludedIds = none } = props;
  const { pages, keyword, totalOfAll, ON_CHANGE_TEXT_SEARCH } = useUserPicker(
    ({ id }) => !excludedIds.includes(id),
  );
  const [chosen, setChosen] = useState(firstChosen);
  const { ON_REMOVE_USER, ON_TOGGLE_SELECT_USER } = useHandlers({
    ON_TOGGLE_SELECT_USER: (user: ChosenUser) =>
      setChosen((former) => {
        const others = former.filter(({ id }) => id !== user.id);
        return others.length < former.length ? others : [user, ...former];
      }),
    ON_REMOVE_USER: (userId: number) => setChosen((former) => former.filter(({ id }) => id !== userId)),
  });
  const chosenIds = new Set(chosen.map(({ id }) => id));
  return (
    <UserPicker
      title={title}
      action={{
        label: doneLabel,
        isEnabled: chosen.length >= fewest,
        isLoading: isSending,
        onPress: () => onDone(chosen),
      }}
      pages={pages}
      keyword={keyword}
      onChangeKeyword={ON_CHANGE_TEXT_SEARCH}
      emptyType={props.emptyType}
      autoFocus={props.autoFocus}
      renderUser={(user) => (
        <ContactRow user={user} isChosen={chosenIds.has(user.id)} onToggle={ON_TOGGLE_SELECT_USER} />
      )}
    >
      <ChosenUsers users={chosen} total={totalOfAll} onRemove={ON_REMOVE_USER} />
    </UserPicker>
  );
});
