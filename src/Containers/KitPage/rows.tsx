import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { Avatar } from '@/Components/Avatar';
import { KivInput } from '@/Components/KivInput';
import { KivList, type KivListRow } from '@/Components/KivList';
import { KivText } from '@/Components/KivText';
import { ListCategory, type Category } from '@/Components/ListCategory';
import { RecentSearch } from '@/Components/RecentSearch';
import { RECENT_SEARCH_TYPE } from '@/Config/recentSearches';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAppDispatch } from '@/HOOK/useAppStore';
import { useRecentSearch } from '@/HOOK/useRecentSearch';
import { RecentSearchActions } from '@/State/RecentSearch';
import { Colors } from '@/Themes';

const useStyles = getStylesHook({
  search: { padding: 16, paddingBottom: 0 },
  below: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  first: { borderTopWidth: 1, borderColor: Colors.black01 },
});

const categories: Category<string>[] = [
  { id: 'all', title: 'common.all.num', counter: 40 },
  { id: 'site', title: 'common.site', iconName: 'location' },
  { id: 'hotel', title: 'common.hotel' },
  { id: 'restaurant', title: 'common.restaurant', iconName: 'food' },
  { id: 'drink', title: 'common.drink' },
  { id: 'spa', title: 'common.spa.massage' },
  { id: 'none', title: 0, iconName: 'tea-cup' },
  { id: 'other', title: 'common.other' },
];

type Person = { id: number; initial: string };
const makePage = (start: number): Person[] =>
  Array.from({ length: 20 }, (_, index) => ({
    id: start + index,
    initial: String.fromCharCode(65 + Math.floor((start + index) / 7)),
  }));
const ANSWER_TIME = 1000;
const type = RECENT_SEARCH_TYPE.SEARCH_USER_COMMUNITY;

/** Former searches, categories, and a list with pages. */
export function Rows() {
  const { styles } = useStyles();
  const dispatch = useAppDispatch();
  const [text, setText] = useState('');
  const [selected, setSelected] = useState('all');
  const [people, setPeople] = useState(() => makePage(0));
  const [waitsFor, setWaitsFor] = useState<'refresh' | 'page'>();
  const { visibilityRecent, recentSearchHandlers } = useRecentSearch({ type, keySearch: text });

  useEffect(() => {
    for (const keyword of ['Đà Lạt', 'Hội An', 'Phở'])
      dispatch(
        RecentSearchActions.saveOrDeleteRecentSearch({
          data: { keyword },
          searchType: type,
          isDelete: false,
        }),
      );
  }, [dispatch]);

  const answer = (kind: 'refresh' | 'page', next: (former: Person[]) => Person[]) => () => {
    setWaitsFor(kind);
    setTimeout(() => {
      setPeople(next);
      setWaitsFor(undefined);
    }, ANSWER_TIME);
  };

  const renderPerson = ({ item, prevItem }: KivListRow<Person>) => (
    <View style={[styles.row, prevItem?.initial !== item.initial && styles.first]}>
      <Avatar userId={item.id} size={40} />
      <KivText>{`${item.initial} ${item.id}`}</KivText>
    </View>
  );

  return (
    <>
      <View style={styles.search}>
        <KivInput
          placeholder="Search"
          value={text}
          onChangeText={setText}
          onFocus={recentSearchHandlers.ON_FOCUS}
          onBlur={recentSearchHandlers.ON_BLUR}
        />
      </View>
      <View style={styles.below}>
        {visibilityRecent && <RecentSearch type={type} onPressItem={({ keyword }) => setText(keyword)} />}
        <ListCategory data={categories} selectedId={selected} onChange={setSelected} />
        <KivList
          testID="people"
          data={people}
          renderItem={renderPerson}
          refreshing={waitsFor === 'refresh'}
          onRefresh={answer('refresh', () => makePage(0))}
          isLoadMore={waitsFor === 'page'}
          onEndReached={waitsFor ? null : answer('page', (former) => [...former, ...makePage(former.length)])}
        />
      </View>
    </>
  );
}
