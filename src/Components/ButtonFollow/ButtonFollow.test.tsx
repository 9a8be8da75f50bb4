import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { LayerHost } from '@/Components/Modal';
import { FOLLOW_STATUS } from '@/Config/follow';
import { setLocale } from '@/Locales';
import { ProfileActions } from '@/State/Profile';
import { startStore } from '@/State/testStore';
import { setStoreHandle } from '@/Utils/storeHandle';

import { ButtonFollow } from '.';

test('in the own list, too, the button says what a press does once somebody is no longer followed', async () => {
  setLocale('en');
  const store = startStore({});
  setStoreHandle(store);
  const tell = (followStatusOfMe: FOLLOW_STATUS) =>
    act(async () => void store.dispatch(ProfileActions.addUsers({ users: [{ id: 2, followStatusOfMe }] })));
  await tell(FOLLOW_STATUS.ACCEPTED);
  render(
    <Provider store={store}>
      <LayerHost>
        <ButtonFollow userId={2} isProfileOwnerList />
      </LayerHost>
    </Provider>,
  );
  expect(screen.getByRole('button', { name: 'Following' })).toBeTruthy();
  await tell(FOLLOW_STATUS.NONE);
  expect(screen.getByRole('button', { name: 'Follow' })).toBeTruthy();
});
