import { useEffect, useState } from 'react';
import { Provider } from 'react-redux';

import { lazyDialog } from '@/Components/lazyPart';
import { fonts } from '@/Device/fonts';
import { lifecycle } from '@/Device/lifecycle';
import { links } from '@/Device/links';
import { remoteConfig } from '@/Device/remoteConfig';
import { scriptUpdates } from '@/Device/scriptUpdates';
import { sound } from '@/Device/sound';
import { FIRST_FONTS, FURTHER_FONTS } from '@/Themes/fonts';

import { ColorScheme } from './ColorScheme';
import { PhoneFrame } from './PhoneFrame';
import { RestoreGate } from './RestoreGate';
import { RootContainer } from './RootContainer';
import { store } from './store';

const ModalReminderUpdate = lazyDialog(
  () => import('@/Components/ModalReminderUpdate'),
  ({ visible, onCloseModal }) => ({ isVisible: visible, onCloseModal }),
);

export function App() {
  const [storeUrl, setStoreUrl] = useState('');
  const [reminderUpdateVisible, setReminderUpdateVisible] = useState(false);
  const hasFonts = fonts.useFirst(FIRST_FONTS);

  useEffect(() => {
    sound.setMode();
    fonts.add(FURTHER_FONTS);
    remoteConfig.storeVersion().then(
      (version) => {
        if (!version.isNeeded) return;
        setStoreUrl(version.storeUrl);
        setReminderUpdateVisible(true);
      },
      () => undefined,
    );
    void scriptUpdates.check();
    return lifecycle.onState((state) => void (state === 'active' && scriptUpdates.check()));
  }, []);

  const hideReminder = () => setReminderUpdateVisible(false);
  const openStorePage = () => {
    hideReminder();
    void links.open(storeUrl);
  };

  if (!hasFonts) return null;
  return (
    <Provider store={store}>
      <PhoneFrame>
        <RestoreGate>
          <ColorScheme>
            <RootContainer />
            {!!storeUrl && (
              <ModalReminderUpdate
                visible={reminderUpdateVisible}
                onCloseModal={hideReminder}
                onSubmit={openStorePage}
              />
            )}
          </ColorScheme>
        </RestoreGate>
      </PhoneFrame>
    </Provider>
  );
}
