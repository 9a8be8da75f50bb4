import type { ReactNode, Ref } from 'react';
import type { StyleProp, TextInputProps, TextStyle, ViewStyle } from 'react-native';

import type { RecentSearchRow } from '@/Components/RecentSearch';
import type { RECENT_SEARCH_TYPE } from '@/Config/recentSearches';
import type { RecentSearchEntry } from '@/State/RecentSearch';

type SearchIcon = { name?: string; size?: number; color?: string; style?: StyleProp<TextStyle> };

export type KivInputSearchRef = {
  focus: () => void;
  blur: () => void;
  clear: () => void;
  isFocused: () => boolean;
  /** The caller decides when a search counts as made. */
  saveRecentSearch: (entry: RecentSearchEntry) => void;
};

export type KivInputSearchProps = TextInputProps & {
  ref?: Ref<KivInputSearchRef>;
  /** Keeps former searches of this kind, and offers them while the field is empty and has the focus. */
  recentSearchType?: RECENT_SEARCH_TYPE;
  recentSearchStyle?: StyleProp<ViewStyle>;
  /** The caller places the former searches by `recentSearchStyle` alone, not below the field. */
  ignoreRecentSearchStyleInner?: boolean;
  renderRecentSearchItem?: (row: RecentSearchRow) => ReactNode;
  onChooseRecentSearch?: (entry: RecentSearchEntry) => void;
  leftIconProps?: SearchIcon;
  onPressLeftIcon?: () => void;
  /** The look of the button that clears the text. */
  rightIconProps?: SearchIcon;
  containerStyle?: StyleProp<ViewStyle>;
  /** Drawn at the end of the row, behind the button that clears the text. */
  children?: ReactNode;
};
