import type { StyleProp, TextStyle } from 'react-native';

type PartLook = {
  style?: StyleProp<TextStyle>;
  /** Given the matched text and its position among the parts. */
  onPress?(text: string, index: number): void;
  onLongPress?(text: string, index: number): void;
  /** What is shown in place of the match; `matches` holds the whole match and the captures. */
  renderText?(text: string, matches: string[]): string;
  suppressHighlighting?: boolean;
};

/** Tells which pieces of a text look or act in their own way. */
export type ParseRule = PartLook &
  ({ pattern: RegExp; type?: undefined } | { type: 'url' | 'phone' | 'email'; pattern?: undefined });

type TextPart = { text: string; rule?: ParseRule; matches?: string[] };

/** A further digit of a telephone number. Opening hours may stand behind it: "1900 1234 8h-22h", "8-22h", "8:00". */
const NEXT = String.raw`(?:[ .-](?!(?:[01]?\d|2[0-4])(?: ?- ?\d\d?)?(?:h| ?[ap]m\b|[:/]\d| ?giờ(?! hành))))?\d`;

// Texts of other users run through these: no two repeats of the same letters stand side by side.
const DETECTORS = {
  // Brackets belong to it in pairs: "(see https://a.vn/Huế_(city))". Phones type round quotes by themselves.
  url: /(?:https?:\/\/|www\.)(?:[^\s<>"“”()]|\([^\s<>"“”()]*\))+(?<![.,;:!?\]}'’…])/gi,
  phone: new RegExp(
    [
      // Not in the middle of another number, and no date: "01-05-2026", "01.2026-2027", "1900-1975".
      String.raw`(?<![\d+]|\d[.-]|\d[:h](?=\d\d(?!\d)))(?!(?:\d{1,2}[ .-]){1,5}(?:19|20)\d\d(?!\d)|\d{4}-(?:18|19|20)\d\d(?!\d))`,
      // Those of Vietnam, whose length is known: "0905 123 456 2 phòng".
      String.raw`(?:(?:0|(?:\+|00)84[ .-]?)(?:2(?:[ .-]?\d){9}|[35789](?:[ .-]?\d){8})(?!\d)`,
      String.raw`|\+\d(?:${NEXT}|[ .-]?\(\d{1,4}\)){6,13}`,
      String.raw`|\(\+\d{1,3}\)(?:${NEXT}){7,12}|\(0\d{1,4}\)(?:${NEXT}){6,8}|0(?:${NEXT}){8,10}`,
      // Numbers of a service, which might also be prices: "1900.000.000", "19000000đ".
      String.raw`|(?!\d+(?:\.\d{3})+(?!\d))1[89]00(?:${NEXT}){4,6}(?! ?(?:đ|₫|vnd))`,
      String.raw`)(?!\d)`,
    ].join(''),
    'gi',
  ),
  email: /(?<![\w.+-])[\w.+-]{1,64}@[a-z\d-]{1,63}(?:\.[a-z\d-]{1,63}){1,8}/gi,
};

/** A pattern that finds every match: one without the flag "g" would be found for ever at the same place. */
const toSearch = ({ type, pattern }: ParseRule) => {
  const found = pattern ?? DETECTORS[type];
  return new RegExp(found.source, found.flags.includes('g') ? found.flags : `${found.flags}g`);
};

const splitPlain = (text: string, rule: ParseRule): TextPart[] => {
  const parts: TextPart[] = [];
  let end = 0;
  for (const match of text.matchAll(toSearch(rule))) {
    if (!match[0]) continue;
    if (match.index > end) parts.push({ text: text.slice(end, match.index) });
    parts.push({ text: match[0], rule, matches: [...match] });
    end = match.index + match[0].length;
  }
  if (end < text.length) parts.push({ text: text.slice(end) });
  return parts;
};

/** Splits a text by the rules in their order: what one rule has claimed, the later ones do not see. */
export const splitText = (text: string, rules: readonly ParseRule[]): TextPart[] =>
  rules.reduce<TextPart[]>(
    (parts, rule) => parts.flatMap((part) => (part.rule ? part : splitPlain(part.text, rule))),
    [{ text }],
  );
