import { render, screen } from '@testing-library/react-native';

import { t } from '@/Locales';

import type { Props } from '.';
import { ProfileSetting } from './ProfileSetting';

jest.mock('.', () => ({}));
jest.mock('@/HOOK/useColors', () => {
  const { Colors } = jest.requireActual('@/Themes');
  return { useColors: () => Colors, useIsDarkMode: () => false };
});
jest.mock('@/Navigation/service', () => ({ navigate: jest.fn() }));

test.each([
  ['changes the password', { isSetPassword: true, email: null }, true],
  ['makes a first one', { isSetPassword: false, email: 'an@tavuro.test' }, true],
  ['can get no code for one without an address', { isSetPassword: false, email: null }, false],
])('who %s', (_case, account, isOffered) => {
  render(<ProfileSetting {...(account as unknown as Props)} />);
  expect(screen.queryAllByText(t('common.change.password'))).toHaveLength(isOffered ? 1 : 0);
});
