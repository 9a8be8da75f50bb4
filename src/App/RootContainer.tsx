import { useEffect } from 'react';
import { StatusBar } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { FlashHost } from '@/Components/FlashMessage/FlashHost';
import { lazyPart } from '@/Components/lazyPart';
import { LayerHost } from '@/Components/Modal';
import { NetworkNotice } from '@/Components/NetworkNotice';
import { ENV_DEV } from '@/Config/environment';
import type { LANGUAGE } from '@/Config/language';
import { KeyboardProvider } from '@/Device/keyboard';
import { remoteConfig } from '@/Device/remoteConfig';
import { useAppSelector } from '@/HOOK/useAppStore';
import { useIsDarkMode } from '@/HOOK/useColors';
import { LanguageContext } from '@/HOOK/wrappers/language';
import { setLocale } from '@/Locales';
import { AppNavigation } from '@/Navigation/AppNavigation';
import { LanguageSelectors } from '@/State/Language';
import { Colors } from '@/Themes';
import { setDateLocale } from '@/Utils/dateLocale';
import { setAppFlashHost } from '@/Utils/flashMessage';

import { useEffectsStart } from './useEffectsStart';
import { useListenFirebase } from './useListenFirebase';

// Spelled out, so that a build for the stores leaves the kit page and all that only it needs behind.
const KitRoot =
  process.env.EXPO_PUBLIC_ENV === 'Production' ? () => null : lazyPart(() => import('./KitRoot'));

/** Developers look at the shared components in a browser, at this address. */
const showsKit = ENV_DEV && globalThis.location?.pathname === '/kit';

export function RootContainer() {
  const language = useAppSelector(LanguageSelectors.selectLanguage);
  const isDarkMode = useIsDarkMode();
  useListenFirebase();
  useEffectsStart();

  // Before the children are drawn: they read texts and dates while they render.
  if (appliedLanguage !== language) applyLanguage(language);

  useEffect(() => void remoteConfig.refresh(), []);

  return (
    <LanguageContext value={language}>
      <KeyboardProvider>
        <GestureHandlerRootView style={{ flex: 1 }}>
          {/* Most screens are white up to their top edge; those with a picture there choose for themselves. */}
          <StatusBar
            barStyle={isDarkMode ? 'light-content' : 'dark-content'}
            backgroundColor={Colors.transparent}
            translucent
          />
          <LayerHost>
            {showsKit ? <KitRoot /> : <AppNavigation />}
            <NetworkNotice />
          </LayerHost>
          {/* Above the open dialogs too: a message must be seen wherever it is raised. */}
          <FlashHost register={setAppFlashHost} />
        </GestureHandlerRootView>
      </KeyboardProvider>
    </LanguageContext>
  );
}

let appliedLanguage: LANGUAGE | undefined;
const applyLanguage = (language: LANGUAGE) => {
  appliedLanguage = language;
  setDateLocale(language);
  setLocale(language);
};
