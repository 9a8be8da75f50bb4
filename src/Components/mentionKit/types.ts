import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import type { MENTION_TYPE } from '@/Config/posts';
import type { TEXT_TYPE } from '@/Themes';

/** `id` holds the kind too: "userId:12", "whereId:31". */
type MentionData = { trigger: string; name: string; id: string };

/** A user or a place that can be mentioned. */
export type Suggestion = { id: string; name: string };

type MentionSuggestionsProps = {
  /** What is typed after the trigger; it may be empty. */
  keyword: string;
  /** The kind is `USER` for a user and the location key ("where", "food" ...) for a place. */
  onSuggestionPress: (suggestion: Suggestion, kind: string) => void;
};

/** How the mentions that begin with one character are recognised and drawn. */
export type PartType = {
  trigger: string;
  type?: MENTION_TYPE;
  /** What the reader sees of a mention. */
  getPlainString: (mention: Pick<MentionData, 'name' | 'id'>) => string;
  textStyle?: StyleProp<TextStyle>;
  typeText?: TEXT_TYPE;
  /** Puts a blank behind a chosen mention. */
  isInsertSpaceAfterMention?: boolean;
  /** Whether the list stands below the input or above it. */
  isBottomMentionSuggestionsRender?: boolean;
  renderSuggestions?: (props: MentionSuggestionsProps) => ReactNode;
};

/** A piece of a text as it is shown. Only a mention has the two other members. */
export type Part = { text: string; partType?: PartType; data?: MentionData };

/** Offsets in the shown text. */
export type Selection = { start: number; end: number };
