/*
 * Goes through the given part types and lets those with a current keyword draw their list. A
 * choice goes back through `onChoose` together with the part type it belongs to.
 */
import { Fragment } from 'react';

import type { PartType, Suggestion } from '@/Components/mentionKit';
import { KeepFocus } from '@/Device/styledInput';

type Props = {
  partTypes: readonly PartType[];
  keywords: Record<string, string | undefined>;
  onChoose: (partType: PartType, suggestion: Suggestion, kind: string) => void;
};

/** The lists that the part types draw themselves, while one of their keywords is being typed. */
export const Suggestions = ({ partTypes, keywords, onChoose }: Props) => (
  <KeepFocus>
    {partTypes.map((partType) => {
      const keyword = keywords[partType.trigger];
      // Compare with undefined, not for truth: right after the trigger the keyword is an empty
      // string, and the list must show then too.
      if (keyword === undefined) return null;
      const onSuggestionPress = (suggestion: Suggestion, kind: string) =>
        onChoose(partType, suggestion, kind);
      return (
        <Fragment key={partType.trigger}>
          {partType.renderSuggestions?.({ keyword, onSuggestionPress })}
        </Fragment>
      );
    })}
  </KeepFocus>
);
