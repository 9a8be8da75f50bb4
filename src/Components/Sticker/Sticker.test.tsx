/*
 * Tests which tab of the sticker panel is open and in what order the tabs stand. The helper open
 * stores two packs, renders the panel and lets it settle; tabs then reads the labels from the
 * screen and marks the selected one with a star.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';

import { StickerActions } from '@/State/Sticker';
import { settle, startStore } from '@/State/testStore';

import { Sticker } from '.';

// Lists measure themselves a little later.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate'] }));
afterEach(() => jest.useRealTimers());

const sticker = (id: number) => ({ id, picture: `https://a.vn/${id}.png` });
const getStickers = jest.fn(() => ({ data: [] }));

const open = async (props: Partial<ComponentProps<typeof Sticker>>) => {
  const store = startStore({ getStickers });
  const packs = [
    { id: 4, name: 'Pigs' },
    { id: 9, name: 'Trips' },
  ];
  // Has to come before the render, as the view shows no tabs while there are no packs.
  store.dispatch(StickerActions.getStickerTypeSuccess({ data: packs }));
  render(
    <Provider store={store}>
      <Sticker onChooseSticker={jest.fn()} {...props} />
    </Provider>,
  );
  await act(settle);
  return store;
};
const tabs = () =>
  screen
    .getAllByRole('tab')
    .map(({ props }) => `${props.accessibilityLabel}${props.accessibilityState.selected ? ' *' : ''}`);

test('in comments the sticker just sent comes first', async () => {
  // Key 9 belongs to Trips, but without onChooseEmoji it is ignored and Pigs is open.
  const store = await open({ defaultTabKey: '9' });
  expect(tabs()).toEqual(['Pigs *', 'Trips']);
  // Tabs are lazy, so the pack that is not open has not been asked for.
  expect(getStickers).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByRole('tab', { name: 'Trips' }));
  await act(settle);
  // The changed recent list ends the choice of Trips, and its new tab stands first.
  act(() => void store.dispatch(StickerActions.addStickerRecent({ sticker: sticker(1) })));
  expect(tabs()).toEqual(['recent *', 'Pigs', 'Trips']);
});

test('the chat opens the tab used last, or the first one when it is gone', async () => {
  const onChangeTabKey = jest.fn();
  await open({ onChooseEmoji: jest.fn(), defaultTabKey: '9', onChangeTabKey });
  expect(tabs()).toEqual(['Emoji', 'Pigs', 'Trips *']);
  fireEvent.press(screen.getByRole('tab', { name: 'Pigs' }));
  expect(onChangeTabKey.mock.calls).toEqual([['4']]);
  // The remembered tab is read when the panel mounts, so the second case needs a new one.
  screen.unmount();
  await open({ onChooseEmoji: jest.fn(), defaultTabKey: '77' });
  // No pack has the id 77.
  expect(tabs()[0]).toBe('Emoji *');
});
