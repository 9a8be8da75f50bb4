import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';

import { LayerHost } from '@/Components/Modal';
import { setLocale } from '@/Locales';

import { lazyDialog, lazyPart } from '.';
import type { DialogProps } from './places';

const Part = ({ name }: { name: string }) => <Text>{name}</Text>;
const load = jest.fn(async () => ({ default: Part }));
const fail = async () => Promise.reject(new Error('No script'));
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => {
  setLocale('en');
  jest.useFakeTimers();
  load.mockClear();
});
afterEach(() => jest.useRealTimers());

test('a part that was loaded before is there at once, for everybody', async () => {
  const Later = lazyPart(load);
  render(<Later name="First" />);
  expect(screen.queryByText('First')).toBeNull();
  await pass(0);
  render(<Later name="Second" />);
  expect(screen.getByText('Second')).toBeTruthy();
  expect(load).toHaveBeenCalledTimes(1);
});

test('a line that stumbles goes unnoticed; a lasting failure shows in the place of the part alone', async () => {
  load.mockImplementationOnce(fail);
  const Later = lazyPart(load);
  render(<Later name="Stickers" />);
  await pass(2000);
  expect(screen.getByText('Stickers')).toBeTruthy();

  load.mockImplementation(fail);
  const Broken = lazyPart(load);
  render(
    <View>
      <Text>The rest</Text>
      <Broken name="Stickers" />
    </View>,
  );
  await pass(2000);
  expect(screen.getByText('The rest')).toBeTruthy();
  load.mockImplementation(async () => ({ default: Part }));
  fireEvent.press(screen.getByText('Retry'));
  await pass(0);
  expect(screen.getByText('Stickers')).toBeTruthy();
});

test('a dialog that could not be loaded says so and can be closed', async () => {
  const Menu = lazyDialog<(props: DialogProps) => null>(fail);
  const onCloseModal = jest.fn();
  render(
    <LayerHost>
      <Menu isVisible onCloseModal={onCloseModal} />
    </LayerHost>,
  );
  await pass(2000);
  expect(screen.getByText('Retry')).toBeTruthy();
  fireEvent.press(screen.getByTestId('modal-backdrop'));
  expect(onCloseModal).toHaveBeenCalled();
});
