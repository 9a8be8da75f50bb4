import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { NOTIFICATION_TYPE } from '@/Config/notifications';
import { setLocale } from '@/Locales';
import type { ServerNotification } from '@/Services/documents';
import { NotificationActions, NotificationSelectors } from '@/State/Notification';
import { startStore } from '@/State/testStore';

import { NotificationItem } from './NotificationItem';

test('a notice says who has acted, also where it names a place', () => {
  setLocale('en');
  const store = startStore({});
  const notice = {
    id: 1,
    notificationType: NOTIFICATION_TYPE.USER_COMMENT_POST,
    eventCreator: { id: 2, name: 'Lan' },
    comment: { content: 'Mì Quảng is closed' },
    foodId: 3,
    food: { id: 3, name: 'Mì Quảng' },
  } as unknown as ServerNotification;
  store.dispatch(NotificationActions.getNotificationSuccess({ offset: 0, count: 1, data: [notice] }));
  const [item] = NotificationSelectors.selectNotificationList(store.getState());
  render(
    <Provider store={store}>
      <NotificationItem item={item!} onPress={jest.fn()} onDelete={jest.fn()} />
    </Provider>,
  );
  expect(screen.getByRole('button')).toHaveTextContent(/^Lan commented on .*: Mì Quảng is closed/);
});
