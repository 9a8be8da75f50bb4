/*
 * Follows the answer to the library's permission request through to the failure banner and its
 * press.
 */
import { library } from '@/Device/library';
import { links } from '@/Device/links';
import { setAppFlashHost, type BannerOptions } from './flashMessage';
import { checkPermissionWriteStorage, tellNotSaved } from './permissions';

test('who has refused the photo library learns why nothing is saved, and gets to the settings', async () => {
  const banners: BannerOptions[] = [];
  setAppFlashHost((banner) => banners.push(banner));
  const openSettings = jest.spyOn(links, 'openSettings').mockResolvedValue(true);
  const ask = jest.spyOn(library, 'requestPermission');
  // The refusal comes first because the answer is remembered between calls: the second round shows
  // that a later grant replaces it.
  for (const granted of [false, true]) {
    ask.mockResolvedValue({ granted, accessLevel: granted ? 'all' : 'none' });
    await checkPermissionWriteStorage();
    tellNotSaved();
  }
  expect(banners.map(({ description }) => !!description)).toEqual([true, false]);
  // Both banners are pressed, but only the one after the refusal leads to the settings.
  banners.forEach(({ onPress }) => onPress?.());
  expect(openSettings).toHaveBeenCalledTimes(1);
});
