export { generateValueFromPartsAndChangedText } from './changeText';
export { getObjectLocation, isMentionPartType, mentionRegEx, parseValue } from './parseValue';
export {
  generateValueWithAddedSuggestion,
  getMentionPartSuggestionKeywords,
  makeMention,
} from './suggestions';
export type { Part, PartType, Selection, Suggestion } from './types';
