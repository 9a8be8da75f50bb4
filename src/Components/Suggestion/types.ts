import type { StyleProp, ViewStyle } from 'react-native';

import type { MENTION_TYPE } from '@/Config/posts';
import type { FriendEntry } from '@/State/Friend';
import type { LocationSearchItem } from '@/State/Location';

export type OnSuggestionPress = (
  type: MENTION_TYPE,
  location?: LocationSearchItem,
  user?: FriendEntry,
) => void;

export type SuggestionProps = {
  containerStyle?: StyleProp<ViewStyle>;
  ON_SUGGESTION_PRESS: OnSuggestionPress;
  /** Friends for `USER`, else places. */
  mentionType?: MENTION_TYPE;
  /** Set in an open chat: its members are offered in place of the friends. */
  conversationCode?: string;
  /** What was typed behind the trigger. */
  valueMention?: string;
  /** The whole text as it is stored: whom and what it mentions already is left out. */
  originalValue?: string;
};
