import { setStoreHandle } from '@/Utils/storeHandle';

import { inTurn } from './inTurn';
import { later } from './testStore';

test('what still waits for its turn when its user signs out is not sent as the next one', async () => {
  const profile = { currentUserId: 1 };
  setStoreHandle({ getState: () => ({ profile }), dispatch: () => undefined });
  const first = later<boolean>();
  const send = jest.fn();
  void inTurn('reaction', () => first.promise);
  const waiting = inTurn('reaction', send);
  profile.currentUserId = 2;
  first.resolve(true);
  await expect(waiting).rejects.toThrow('signed out');
  expect(send).not.toHaveBeenCalled();
});
