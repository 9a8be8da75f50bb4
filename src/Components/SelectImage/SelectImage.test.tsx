/*
 * Checks that `SelectImage` reports the right picture on removal when the list gets shorter
 * between presses. A small form owns the list, as a real owner would.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';

import { setLocale } from '@/Locales';
import { startStore } from '@/State/testStore';
import type { MediaItem } from '@/Utils/mediaItem';

import { SelectImage } from '.';

const picked: MediaItem[] = ['a', 'b', 'c'].map((id) => ({ id, uri: `file:///${id}.jpg` }));

test('the picture at the pressed place leaves, and the others keep theirs', () => {
  setLocale('en');
  const removed = jest.fn();
  function Form() {
    const [medias, setMedias] = useState(picked);
    const remove = (index: number) => {
      removed(medias[index].id);
      setMedias(medias.filter((_, place) => place !== index));
    };
    return <SelectImage medias={medias} onRemoveImage={remove} />;
  }
  render(
    <Provider store={startStore({})}>
      <Form />
    </Provider>,
  );
  // Places in the labels count from 1, the index given to `onRemoveImage` from 0.
  const remove = (place: number) =>
    fireEvent.press(screen.getByRole('button', { name: `Remove: Picture ${place}` }));
  // From a, b, c the second is b; from a, c it is c; then only a is left, at place 1.
  remove(2);
  remove(2);
  remove(1);
  expect(removed.mock.calls.flat()).toEqual(['b', 'c', 'a']);
  expect(screen.queryByRole('button', { name: /Picture/ })).toBeNull();
});
