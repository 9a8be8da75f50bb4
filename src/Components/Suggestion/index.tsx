/*
 * Shows a floating list of people or places to mention and reports the chosen one. The logic hook
 * decides which kind is listed and supplies the pages; each row is then drawn by its own shape, as
 * a person or as a place. Both kinds of row end in the same callback, told apart by the mention
 * type.
 */
import { EmptyState } from '@/Components/EmptyState';
import { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import { KivList } from '@/Components/KivList';
import { MENTION_TYPE } from '@/Config/posts';
import { KeepFocus } from '@/Device/styledInput';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { FriendEntry } from '@/State/Friend';
import { getIconLocation, type LocationSearchItem } from '@/State/Location';

import { Card } from './Card';
import { useStyles } from './styles';
import type { SuggestionProps } from './types';
import { UserItem } from './UserItem';
import { isPlace, useSuggestionLogic } from './useSuggestionLogic';

export { Card } from './Card';

/** The people or places that fit what is typed behind "@" or "&". `useMentionEntry` gives what it needs. */
export const Suggestion = withMemo((props: SuggestionProps) => {
  const { containerStyle, ON_SUGGESTION_PRESS } = props;
  const { styles } = useStyles();
  const { pages, isMentionUser } = useSuggestionLogic(props);
  const choosePlace = (place: LocationSearchItem) => ON_SUGGESTION_PRESS(MENTION_TYPE.LOCATION, place);
  const renderItem = ({ item }: { item: FriendEntry | LocationSearchItem }) => {
    // The check narrows the type as well: below it the item is a place, so its `locationType` can
    // be read.
    if (!isPlace(item)) return <UserItem item={item} ON_SUGGESTION_PRESS={ON_SUGGESTION_PRESS} />;
    const { name, color } = getIconLocation(item.locationType);
    return <Card item={item} icon={name} iconColor={color} onPress={choosePlace} />;
  };

  // The key changes with the kind of mention, so React mounts a new list and neither scroll
  // position nor rows carry over from people to places. `isAtEnd` stands after the spread to
  // override what the pages say. Taps are persisted so that a row can be chosen while the keyboard
  // stays open.
  return (
    <KeepFocus style={[styles.panel, containerStyle]}>
      <KivList
        key={String(isMentionUser)}
        pages={{ ...pages, isAtEnd: false }}
        renderItem={renderItem}
        onRefresh={undefined}
        bounces
        nestedScrollEnabled
        keyboardShouldPersistTaps="always"
        keyboardDismissMode="none"
        showsVerticalScrollIndicator={false}
        onEndReachedThreshold={0.2}
        ListEmptyComponent={<EmptyState type={EMPTY_STATE_TYPE.NOT_FOUND} style={styles.empty} />}
      />
    </KeepFocus>
  );
});
