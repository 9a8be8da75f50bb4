/*
 * Checks the search field through what a user sees: which former searches are on offer, what the
 * field holds and what the caller is told. The `start` helper fills a new store with two searches,
 * renders the field on it and returns the handles that the tests drive. Former searches are read
 * from the labels of their delete buttons, so the wording depends on the locale set before the
 * tests.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Provider } from 'react-redux';

import { RECENT_SEARCH_TYPE } from '@/Config/recentSearches';
import { setLocale } from '@/Locales';
import { RecentSearchActions } from '@/State/RecentSearch';
import { startStore } from '@/State/testStore';

import { KivInputSearch, type KivInputSearchProps, type KivInputSearchRef } from '.';

const type = RECENT_SEARCH_TYPE.SEARCH_CONVERSATION;
beforeAll(() => setLocale('en'));

/**
 * The default is replaced as a whole: a test that passes props must name the kind again, or the
 * field has none.
 */
const start = (props: KivInputSearchProps = { recentSearchType: type }) => {
  const store = startStore({});
  // Saved oldest first, so the list on offer reads the other way round: Hội An, then Huế.
  for (const keyword of ['Huế', 'Hội An'])
    store.dispatch(
      RecentSearchActions.saveOrDeleteRecentSearch({ data: { keyword }, searchType: type, isDelete: false }),
    );
  const ref = createRef<KivInputSearchRef>();
  const onChangeText = jest.fn();
  render(
    <Provider store={store}>
      <KivInputSearch ref={ref} placeholder="Search" onChangeText={onChangeText} {...props} />
    </Provider>,
  );
  const field = screen.getByPlaceholderText('Search');
  return {
    ref,
    store,
    onChangeText,
    field,
    focus: () => fireEvent(field, 'focus'),
    /** The former searches on offer, newest first. */
    offered: () =>
      screen
        .queryAllByLabelText(/^Delete: /)
        .map(({ props: { accessibilityLabel } }) => accessibilityLabel.slice(8)),
  };
};

test('former searches are offered while the field is empty and in use; a choice fills it', () => {
  const onChooseRecentSearch = jest.fn();
  const { field, focus, offered, onChangeText } = start({ recentSearchType: type, onChooseRecentSearch });
  expect(offered()).toEqual([]);
  focus();
  expect(offered()).toEqual(['Hội An', 'Huế']);
  fireEvent.changeText(field, 'b');
  expect(offered()).toEqual([]);
  // The label is matched in full, so this finds the button that clears the text and not the
  // `Delete: …` buttons of the rows.
  fireEvent.press(screen.getByLabelText('Delete'));
  expect(offered()).toEqual(['Hội An', 'Huế']);

  fireEvent.press(screen.getByText('Huế'));
  expect(field.props.value).toBe('Huế');
  expect(onChangeText.mock.calls.flat()).toEqual(['b', '', 'Huế']);
  expect(onChooseRecentSearch).toHaveBeenCalledWith({ keyword: 'Huế' });
  // The field has kept the focus: clearing it does not ask again.
  fireEvent.press(screen.getByLabelText('Delete'));
  expect(offered()).toEqual([]);
});

test('the caller saves a search; the last one that is removed closes the list', () => {
  const { ref, focus, offered } = start();
  // Huế is already stored as the older entry; saving it again moves it to the front instead of
  // adding a third row.
  act(() => ref.current!.saveRecentSearch({ keyword: 'Huế' }));
  focus();
  expect(offered()).toEqual(['Huế', 'Hội An']);
  for (const keyword of ['Huế', 'Hội An']) fireEvent.press(screen.getByLabelText(`Delete: ${keyword}`));
  expect(screen.queryByText('Recent searches')).toBeNull();
});

test('of a text that is saved while it is typed the longest piece stays, beside what was searched for before', () => {
  const { ref, field, focus, offered } = start();
  const type = (...pieces: string[]) => {
    for (const keyword of pieces) {
      fireEvent.changeText(field, keyword);
      if (keyword) act(() => ref.current!.saveRecentSearch({ keyword }));
    }
  };
  // An empty piece ends one text: "duc" outlives the shorter "du" typed after it, and "Huế c"
  // gives way to "Huế chay", while "Huế" stays because it was stored before.
  type('d', 'du', 'duc', 'du', '', 'Huế', 'Huế c', 'Huế chay', '', 'h', '');
  focus();
  expect(offered()).toEqual(['h', 'Huế chay', 'Huế', 'duc', 'Hội An']);
});

test('a field without a kind offers nothing; the text that it begins with can be cleared', () => {
  const { field, focus, offered, onChangeText } = start({ defaultValue: 'Đà Lạt' });
  focus();
  expect([offered(), field.props.value]).toEqual([[], 'Đà Lạt']);
  fireEvent.press(screen.getByLabelText('Delete'));
  expect([field.props.value, onChangeText.mock.calls]).toEqual(['', [['']]]);
  expect(screen.queryByLabelText('Delete')).toBeNull();
});
