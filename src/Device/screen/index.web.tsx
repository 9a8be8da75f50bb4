import { Dimensions } from 'react-native';

import type { OnScreenProps, Screen } from './types';

/** A browser keeps its own bars outside the page. */
const measures = { ...Dimensions.get('window'), top: 0, bottom: 0 };

export const screen: Screen = {
  measures: () => measures,
  onChange: () => () => {},
};

export const OnScreen = ({ children }: OnScreenProps) => children();
