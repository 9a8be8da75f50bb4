import { FONT_TEXT } from '@/Config/fonts';
import { MENTION_TYPE } from '@/Config/posts';
import { Colors } from '@/Themes/colors';
import { TEXT_TYPE } from '@/Themes/textType';

const common = {
  typeText: TEXT_TYPE.TITLE_1,
  isBottomMentionSuggestionsRender: true,
  getPlainString: ({ name }: { name: string }) => name,
};

/** The kinds of mention that a text may hold, by the character that begins them. */
export const partTypes = [
  { ...common, trigger: '&', type: MENTION_TYPE.LOCATION, textStyle: { color: Colors.deepSea } },
  { ...common, trigger: '@', type: MENTION_TYPE.USER, textStyle: { color: Colors.azureRadiance } },
];

/** Highlighted words of a text, mentions among them. */
export const DEFAULT_HIGH_LIGHT_TEXT_STYLE = {
  color: Colors.azureRadiance,
  fontFamily: FONT_TEXT.MEDIUM,
};
