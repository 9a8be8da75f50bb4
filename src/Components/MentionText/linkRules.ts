import type { ParseRule } from '@/Components/KivText';
import { INDEX_TAB_COMMUNITY } from '@/Config/community';
import { FONT_TEXT } from '@/Config/fonts';
import { DEFAULT_HIGH_LIGHT_TEXT_STYLE } from '@/Constants/mentions';
import { push, RequireLoginService, ROUTE_NAME } from '@/Navigation/service';
import { Colors } from '@/Themes';
import { gotoPhoneCall, openBrowser } from '@/Utils/links';
import { HASH_TAG_REGEX_STRING, HIGH_LIGHT_KEYWORD_RELATED_TO_KIV_TECH } from '@/Utils/textPatterns';

const searchHashtag = RequireLoginService.lead((textSearch: string) =>
  push(ROUTE_NAME.SEARCH_COMMUNITY, { index: INDEX_TAB_COMMUNITY.SEARCH_POST, textSearch }),
);

const highlight = {
  ...DEFAULT_HIGH_LIGHT_TEXT_STYLE,
  color: Colors.azureRadiance,
  fontFamily: FONT_TEXT.BOLD,
};
const link = { ...highlight, textDecorationLine: 'underline' } as const;

/** What is highlighted in the texts of users, besides mentions. */
export const LINK_RULES: ParseRule[] = [
  // Before hashtags: "https://example.com/#part" holds none.
  { type: 'url', style: link, suppressHighlighting: true, onPress: openBrowser },
  {
    pattern: new RegExp(HASH_TAG_REGEX_STRING, 'i'),
    style: highlight,
    suppressHighlighting: true,
    onPress: searchHashtag,
  },
  // Before phone numbers: "an19901234@example.com" holds none.
  { type: 'email', style: highlight },
  { type: 'phone', style: link, suppressHighlighting: true, onPress: gotoPhoneCall },
  { pattern: new RegExp(HIGH_LIGHT_KEYWORD_RELATED_TO_KIV_TECH), style: highlight },
];

export const STILL_LINK_RULES = LINK_RULES.map((rule) => ({ ...rule, onPress: undefined }));

/** For a text that is being typed. */
export const LINK_COLOR_RULES = LINK_RULES.map((rule) => ({
  ...rule,
  style: { color: highlight.color },
  onPress: undefined,
}));

/** On a coloured background they take the colour that its mentions have. */
export const colourRules = (rules: ParseRule[], color?: string | null) =>
  !color || color === highlight.color
    ? rules
    : rules.map((rule) => ({ ...rule, style: [rule.style, { color }] }));
