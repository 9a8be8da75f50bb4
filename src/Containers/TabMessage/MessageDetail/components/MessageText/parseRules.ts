import { handleTag, type ParseRule } from '@/Components/KivText';
import { splitText } from '@/Components/KivText/textParts';
import { mentionRegEx } from '@/Components/mentionKit';
import { FONT_TEXT } from '@/Config/fonts';
import { gotoPhoneCall, openBrowser } from '@/Utils/links';
import {
  formatMentionContent,
  HASH_TAG_REGEX_STRING,
  HIGH_LIGHT_KEYWORD_RELATED_TO_KIV_TECH,
} from '@/Utils/textPatterns';
import { createRegex } from '@/Utils/wording';

/** What is highlighted in a message, and where a press on it leads. */
export const getParseRules = (color: string, onLongPress?: () => void): ParseRule[] => {
  const style = { color, fontFamily: FONT_TEXT.BOLD };
  const link = { ...style, textDecorationLine: 'underline' } as const;
  const look = { style, onLongPress, suppressHighlighting: true };
  return [
    {
      ...look,
      pattern: mentionRegEx,
      onPress: handleTag,
      renderText: (mention) => formatMentionContent(mention, true),
    },
    // Before hashtags: "https://example.com/#part" holds none.
    { ...look, type: 'url', style: link, onPress: openBrowser },
    { ...look, pattern: new RegExp(HASH_TAG_REGEX_STRING, 'i') },
    // Before phone numbers: "an19901234@example.com" holds none.
    { ...look, type: 'email' },
    { ...look, type: 'phone', style: link, onPress: gotoPhoneCall },
    { ...look, pattern: new RegExp(HIGH_LIGHT_KEYWORD_RELATED_TO_KIV_TECH) },
  ];
};

/**
 * For a text that is shown up to the limit: a web address or phone number that is cut there still leads where
 * the whole one does.
 */
export const getCutRule = (text: string, limit: number, rules: readonly ParseRule[]): ParseRule[] => {
  let start = 0;
  for (const { text: whole, rule } of splitText(text, rules)) {
    if (start >= limit) return [];
    if (start + whole.length > limit) {
      if (!rule?.type || !rule.onPress) return [];
      const { type: _, onPress, ...look } = rule;
      const pattern = new RegExp(`${createRegex(text.slice(start, limit)).source}$`);
      return [{ ...look, pattern, onPress: () => onPress(whole, 0) }];
    }
    start += whole.length;
  }
  return [];
};
