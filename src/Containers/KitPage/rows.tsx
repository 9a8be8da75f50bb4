/*
 * Runs a search over 45 made-up people through the same paging hook that real lists use, with a
 * timer in place of a server. The text and the chosen kind of answer decide what is found.
 * usePages calls ask with an offset, ask adds a page to the state after a delay and reports
 * through the callback, and the rows go back to the hook. The kind of answer also selects whether
 * a list or a masonry grid draws them.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';

import { Avatar } from '@/Components/Avatar';
import { KivInputSearch } from '@/Components/KivInputSearch';
import { useSearchText } from '@/Components/KivInputSearch/useSearchText';
import { KivList, type KivListRow } from '@/Components/KivList';
import { KivMasonry } from '@/Components/KivMasonry';
import { KivText } from '@/Components/KivText';
import { ListCategory, type Category } from '@/Components/ListCategory';
import { RECENT_SEARCH_TYPE } from '@/Config/recentSearches';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { usePages, type PageRequest } from '@/HOOK/usePages';
import { t, type TextKey } from '@/Locales';
import { Colors } from '@/Themes';

const useStyles = getStylesHook({
  search: { padding: 16, paddingBottom: 0 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  first: { borderTopWidth: 1, borderColor: Colors.black01 },
});

/**
 * Mixes the forms a category can take: with a counter, with an icon, with neither, and with a
 * number as its title.
 */
const categories: Category<string>[] = [
  { id: 'all', title: 'common.all.num', counter: 45 },
  { id: 'site', title: 'common.site', iconName: 'location' },
  { id: 'hotel', title: 'common.hotel' },
  { id: 'restaurant', title: 'common.restaurant', iconName: 'food' },
  { id: 'none', title: 0, iconName: 'tea-cup' },
];
/** How the server answers: each further page as well. */
const answers = ['good', 'slow', 'failing', 'empty', 'grid'].map((id) => ({ id, title: id as TextKey }));

type Person = { id: number; initial: string };
const ALL = Array.from({ length: 45 }, (_, id): Person => {
  // Seven people share a letter: ids 0 to 6 are A, 7 to 13 are B, and so on to G, which has only
  // ids 42 to 44.
  const initial = String.fromCharCode(65 + Math.floor(id / 7));
  return { id, initial };
});
const PAGE = 20;

/** A search with its former searches, and what it finds, in pages. */
export function Rows() {
  const { styles } = useStyles();
  // Holds the one pending answer across renders without causing a render itself.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [selected, setSelected] = useState('all');
  const [answer, setAnswer] = useState('good');
  const [text, ON_CHANGE_TEXT, search] = useSearchText();
  const [people, setPeople] = useState<Person[]>([]);

  // An empty text is contained in every initial, so it finds all 45. Typing c finds the seven
  // people of C, and two letters find nobody, because an initial is a single letter. The selected
  // category plays no part here.
  const found = answer === 'empty' ? [] : ALL.filter(({ initial }) => initial.includes(text.toUpperCase()));
  const ask = ({ offset, callback }: PageRequest) => {
    // A newer request drops the one still waiting, so a late page for an old text cannot land
    // among new rows. The dropped request's callback is not called.
    clearTimeout(timer.current);
    timer.current = setTimeout(
      () => {
        // Leaves before the rows are touched, so pages that came earlier stay on show beside the
        // error.
        if (answer === 'failing') return callback(new Error('No answer'));
        const page = found.slice(offset, offset + PAGE);
        // Cuts the former rows at the offset before adding the page, so asking twice for the same
        // page makes no duplicates. Offset 0 replaces everything, offset 20 keeps the first 20
        // rows, and offset 40 adds the last 5 of 45.
        setPeople((former) => [...former.slice(0, offset), ...page]);
        callback();
      },
      answer === 'slow' ? 4000 : 600,
    );
  };
  // There is more while fewer rows are held than found: 40 of 45 asks again, and the empty answer
  // has nothing to ask for. The category is among the dependencies although it does not filter, so
  // choosing one counts as a new search too.
  const pages = usePages({ rows: people, hasMore: people.length < found.length, ask }, [
    selected,
    answer,
    text,
  ]);

  // A line is drawn above the first row of each letter: id 7 has one, as B follows A, and id 8 has
  // none. The very first row has no previous item, so it gets the line as well.
  const renderPerson = ({ item, prevItem }: Pick<KivListRow<Person>, 'item' | 'prevItem'>) => (
    <View style={[styles.row, prevItem?.initial !== item.initial && styles.first]}>
      <Avatar userId={item.id} size={40} />
      <KivText>{`${item.initial} ${item.id}`}</KivText>
    </View>
  );
  // The type argument exists only for the compiler, so the component stays the same between
  // renders. Changing to or from the grid does swap the component, and React then mounts a new
  // list, while the people stay in the state above.
  const List = answer === 'grid' ? KivMasonry<Person> : KivList<Person>;
  return (
    <>
      <View style={styles.search}>
        <KivInputSearch
          ref={search}
          placeholder={t('common.enter.keyword')}
          recentSearchType={RECENT_SEARCH_TYPE.SEARCH_USER_COMMUNITY}
          onChangeText={ON_CHANGE_TEXT}
        />
      </View>
      <ListCategory data={answers} selectedId={answer} onChange={setAnswer} />
      <List
        testID="people"
        pages={pages}
        renderItem={renderPerson}
        ListHeaderComponent={<ListCategory data={categories} selectedId={selected} onChange={setSelected} />}
      />
    </>
  );
}
