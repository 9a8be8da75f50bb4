/*
 * These patterns run over what other users wrote, at every drawing of a text. No two repeats that accept
 * the same letters stand side by side, or a crafted text would freeze the screen.
 */

/**
 * One mention, `@[Name](userId:42)` or `&[Place](whereId:5)`: the name is the first capture, the id the
 * second. Use it ignoring case.
 */
export const MENTION_REGEX_STRING =
  '[@&]\\[\\s*(\\S(?:.{0,250}?\\S)?)\\s*\\]\\(\\s*(?:[a-z]+\\s*)?[:=]\\s*([a-z0-9]+)\\s*\\)';

export const HASH_TAG_REGEX_STRING = '\\B#[^\\s#~!@$%^&*()+=\\-{}[\\]|\\\\:;"\'`’‘<,>.?/]+';

/** The names of the product and of its maker, shown in colour wherever somebody writes them. */
export const HIGH_LIGHT_KEYWORD_RELATED_TO_KIV_TECH = 'Tavuro|KivTechJSC|KivTech|Kiv Tech JSC|Kiv Tech';

const WEB_ADDRESS =
  /^https?:\/\/(?:(?:[a-z\d](?:[a-z\d-]*[a-z\d])?\.)+[a-z]{2,}|\d{1,3}(?:\.\d{1,3}){3})(?::\d+)?(?:[/?#]\S*)?$/i;

export const validURL = (text?: string | null) => WEB_ADDRESS.test(text ?? '');

/**
 * Replaces each mention by its name. With `keepSign` the first character of the text is put before the
 * name: meant for a text that is one mention.
 */
export const formatMentionContent = (text?: string | null, keepSign = false) => {
  if (!text) return '';
  const sign = keepSign ? text[0] : '';
  return text.replace(new RegExp(MENTION_REGEX_STRING, 'gi'), (_mention, name: string) => sign + name);
};
