import { useIsFocused, useNavigation } from '@react-navigation/native';
import type { createStackNavigator, StackNavigationOptions } from '@react-navigation/stack';
import { useLayoutEffect, type ReactElement, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { CoverableView } from '@/Device/coverable';
import { lifecycle } from '@/Device/lifecycle';

export type Navigator = ReturnType<typeof createStackNavigator>;

type Params = Record<string, unknown>;
type Layout = { children: ReactElement; route: { params?: object }; options: StackNavigationOptions };

/** What pickers change about themselves, and where an open post began. */
const OWN_PARAMS = ['albumId', 'selectedAlbumId', 'targetCommentId', 'targetChildCommentId'];
/** Records that name what a screen is about. The other ones hold functions, lists and animated values. */
const SUBJECTS = ['data', 'location', 'coordinates', 'message', 'post'];

const isPlain = (value: unknown) => typeof value === 'string' || typeof value === 'number';
const listIds = (record: unknown) =>
  Object.entries((record ?? {}) as Params).filter(([name]) => /^id$|Id$|itude$/.test(name));

/** What a screen shows, as far as its parameters tell: the post, place, region, conversation or search. */
const describe = (params: Params = {}) => {
  // A navigator's own parameters say where in it to go.
  if (params.screen) return '';
  const own = Object.entries(params).filter(([name]) => !OWN_PARAMS.includes(name));
  const ofSubjects = SUBJECTS.flatMap((name) => listIds(params[name]));
  return [...own, ...ofSubjects]
    .filter(([, value]) => isPlain(value))
    .map(([name, value]) => `${name}=${value}`)
    .join('&');
};

/** Also a screen that is still seen, below a transparent one, is out of reach until that is closed. */
function Reach({ isTransparent, children }: { isTransparent: boolean; children: ReactNode }) {
  const navigation = useNavigation();
  // In a browser too "back" closes what lies over a page. A screen's own way to close is asked before this one.
  useLayoutEffect(() => {
    if (!isTransparent) return;
    return lifecycle.onBack(() => {
      if (!navigation.isFocused()) return false;
      navigation.goBack();
      return true;
    });
  }, [isTransparent, navigation]);
  return (
    <CoverableView isCovered={!useIsFocused()} style={styles.screen}>
      {children}
    </CoverableView>
  );
}

/**
 * Around each screen. One that comes back to show something else begins anew, so that no screen has to mind a
 * change of its parameters; flags, such as that of the tab bar, change nothing.
 */
export const screenLayout = ({ children, route, options }: Layout) => (
  <Reach key={describe(route.params as Params)} isTransparent={options.presentation === 'transparentModal'}>
    {children}
  </Reach>
);

const styles = StyleSheet.create({ screen: { flex: 1 } });
