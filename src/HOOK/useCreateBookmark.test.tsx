import { act, renderHook } from '@testing-library/react-native';

import { setLocale } from '@/Locales';
import { showErrorMessage, showSuccessMessage } from '@/Utils/flashMessage';
import { LineFailure } from '@/Utils/lineFailure';

import { useCreateBookmark } from './useCreateBookmark';

const mockDispatch = jest.fn();
jest.mock('./useAppStore', () => ({ useAppDispatch: () => mockDispatch }));
jest.mock('@/Utils/flashMessage', () => ({ showErrorMessage: jest.fn(), showSuccessMessage: jest.fn() }));

test('whoever saves something hears how that went, also where the button itself has nothing to say', () => {
  setLocale('en');
  const { result } = renderHook(useCreateBookmark);
  const saveAndGet = (error?: unknown) => {
    act(() => result.current.createBookmarkHandlers.ON_SAVE_LOCATION_TO_BOOKMARK({ whereId: 1 }));
    act(() => mockDispatch.mock.lastCall[0].payload.callback(error));
  };
  saveAndGet(new LineFailure());
  expect(showErrorMessage).toHaveBeenCalledWith(
    expect.objectContaining({ message: "Can't connect to the network" }),
  );
  expect(showSuccessMessage).not.toHaveBeenCalled();
  saveAndGet();
  expect(showSuccessMessage).toHaveBeenCalledWith({ message: 'Saved' });
});
