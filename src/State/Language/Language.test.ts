import { SettingActions } from '../Setting';
import { LanguageReducer, LanguageSelectors } from '.';

test.each([
  ['en', 'en'],
  [undefined, 'vi'],
  // There are no texts in it: the app would fail at its first word, and again at every start.
  ['fr', 'vi'],
])('with the language %s of the server the app speaks %s', (given, spoken) => {
  const settings = SettingActions.getUserSettingSuccess({ language: given as 'en' });
  const language = LanguageReducer(undefined, settings);
  expect(LanguageSelectors.selectLanguage({ language })).toBe(spoken);
});
