import { notifications } from '@/Device/notifications';

import { settle, startStore } from '../testStore';
import { StartupActions } from '.';

test('push messages end once at a launch without a user: a line that is back disturbs no sign-in', async () => {
  const turnOff = jest.spyOn(notifications, 'turnOff').mockResolvedValue();
  const store = startStore({});
  const start = () => store.dispatch(StartupActions.startup());
  start();
  await settle();
  start();
  await settle();
  expect(turnOff).toHaveBeenCalledTimes(1);
});
