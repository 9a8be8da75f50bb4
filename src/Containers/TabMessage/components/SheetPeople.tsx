import type { ReactNode } from 'react';
import { View } from 'react-native';

import { KivList } from '@/Components/KivList';
import type { Pages } from '@/HOOK/usePages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { KivStyleSheet } from '@/Themes';
import { getCurrentUserId } from '@/Utils/currentUser';

import { UserRow } from './UserRow';

const styles = KivStyleSheet.create({
  list: { flex: 1 },
  rows: { flexGrow: 1, paddingVertical: 8 },
  row: { flexDirection: 'row', alignItems: 'center', paddingEnd: 16 },
  // What stands at the end may be a button, which none may lie in: it takes the room at the end of theirs.
  person: { flex: 1, marginEnd: -16 },
});

type Person = {
  userId: number;
  name?: string | null;
  avatar?: string | null;
  /** False for those who have left. */
  isAvailable?: boolean;
};
type Props<Row extends Person> = { pages: Pages<Row>; renderEnd: (person: Row) => ReactNode };

/** Those who have to do with a message, in its sheets. A press opens the profile. */
export const SheetPeople = withMemo(<Row extends Person>({ pages, renderEnd }: Props<Row>) => (
  <KivList
    pages={pages}
    renderItem={({ item }) => {
      const { userId, name, avatar, isAvailable = true } = item;
      const canOpen = isAvailable && userId !== getCurrentUserId();
      return (
        <View style={styles.row}>
          <View style={styles.person}>
            <UserRow
              isSmall
              name={name}
              avatar={avatar}
              onPress={canOpen ? () => push(ROUTE_NAME.OTHER_PROFILE, { userId, isGoBack: true }) : undefined}
            />
          </View>
          {renderEnd(item)}
        </View>
      );
    }}
    onRefresh={undefined}
    bounces
    showsVerticalScrollIndicator={false}
    onEndReachedThreshold={0.2}
    style={styles.list}
    contentContainerStyle={styles.rows}
  />
));
