import { registerRootComponent } from 'expo';

import { crashReporting } from '@/Device/crashReporting';
import { dev } from '@/Device/dev';
import { lifecycle } from '@/Device/lifecycle';
import { notifications } from '@/Device/notifications';
import { getCurrentRoute, goBack, navigate, push } from '@/Navigation/service';
import { onBackgroundMessageHandler } from '@/State/Notification';

import { signIn } from './devSignIn';
import { HeadlessCheck } from './HeadlessCheck';
import './store';

// Everything up to here has loaded the store, also when the system starts the app for a push message alone.
crashReporting.start();
// By itself it goes with the first view, which stays empty until fonts and stored state are there.
lifecycle.keepSplash();
notifications.onBackground(onBackgroundMessageHandler);
registerRootComponent(HeadlessCheck);

// `window.dev.open('POLICY')`: any screen, also one that nothing leads to.
dev.addControls({ open: push, navigate, goBack, getCurrentRoute, signIn });
