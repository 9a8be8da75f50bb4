import { MENTION_TYPE } from '@/Config/posts';

import {
  generateValueFromPartsAndChangedText,
  generateValueWithAddedSuggestion,
  getMentionPartSuggestionKeywords,
  getObjectLocation,
  parseValue,
  type PartType,
  type Selection,
} from './index';

const getPlainString = ({ name }: { name: string }) => name;
const USER: PartType = { trigger: '@', type: MENTION_TYPE.USER, getPlainString };
const PLACE: PartType = { trigger: '&', type: MENTION_TYPE.LOCATION, getPlainString };
const TYPES = [PLACE, USER];

const AN = '@[An](userId:1)';
const BINH = '@[Bình](userId:2)';
const HUE = '&[Huế](whereId:5)';

describe('reading a stored text', () => {
  const read = (value: string | null) =>
    parseValue(value, TYPES).parts.map(({ text, data }) => (data ? { [data.id]: text } : text));

  test.each<[string | null, unknown[]]>([
    [null, []],
    [`Hi ${AN}${HUE}!`, ['Hi ', { 'userId:1': 'An' }, { 'whereId:5': 'Huế' }, '!']],
    ['@[An [VN] (🌸)](userId:1)', [{ 'userId:1': 'An [VN] (🌸)' }]],
    // A name cannot swallow the mention of somebody else.
    ['@[x @[An](userId:1)](userId:2)', ['@[x ', { 'userId:1': 'An' }, '](userId:2)']],
    ['@[An](shopId:1) @[](userId:1)', ['@[An](shopId:1) @[](userId:1)']],
    ['@[An](userId:1a)', ['@[An](userId:1a)']],
    ['@[A\nn](userId:1)', ['@[A\nn](userId:1)']],
    ['a\r\nb', ['a\nb']],
  ])('%j', (value, parts) => expect(read(value)).toEqual(parts));

  test('mentions of a trigger that is not asked for stay as they are', () => {
    expect(parseValue(AN + HUE, [USER]).plainText).toBe(`An${HUE}`);
  });

  test('a crafted text does not freeze the screen', () => {
    const started = performance.now();
    for (const piece of ['@[', '@[a', '@[[a]', '@[a](', '@[a](userId:', ' @a A']) {
      const text = piece.repeat(4000);
      const { parts, plainText } = parseValue(text, TYPES);
      const cursor = { start: plainText.length, end: plainText.length };
      getMentionPartSuggestionKeywords(parts, plainText, cursor, TYPES);
    }
    expect(performance.now() - started).toBeLessThan(1000);
  });
});

describe('editing the shown text', () => {
  const edit = (value: string, newText: string, selection?: Selection) => {
    const { parts, plainText } = parseValue(value, TYPES);
    return generateValueFromPartsAndChangedText(parts, plainText, newText, selection);
  };

  test.each<[string, string, string, string]>([
    ['typing before a mention', `${AN}!`, 'Hi An!', `Hi ${AN}!`],
    ['typing its first letter before it', AN, 'AAn', `A${AN}`],
    ['typing behind it', AN, 'An ', `${AN} `],
    ['typing its last letter behind it', AN, 'Ann', `${AN}n`],
    ['typing inside it', `Hi ${AN}!`, 'Hi Axn!', 'Hi Axn!'],
    ['typing between two in a row', AN + BINH, 'An, Bình', `${AN}, ${BINH}`],
    ['deleting the last letter of the first of two in a row', AN + BINH, 'ABình', `A${BINH}`],
    ['deleting a whole one', `Hi ${AN} ${BINH}`, 'Hi  Bình', `Hi  ${BINH}`],
    ['deleting over the front edge', `Hi ${AN} ${HUE}`, 'Hn Huế', `Hn ${HUE}`],
    ['deleting over the back edge', `${HUE} ${AN} there`, 'Huế Ahere', `${HUE} Ahere`],
    ['deleting a plain letter equal to its neighbour', `A${AN}`, 'An', AN],
    ['deleting everything', AN, '', ''],
    ['pasting over a stretch with a mention', `a ${AN} b ${HUE}`, 'a new Huế', `a new ${HUE}`],
    ['pasting the same name behind it', AN, 'AnAn', `${AN}An`],
    ['an emoji that shares half its code with the next', `@[😁](userId:1)`, '😀😁', '😀@[😁](userId:1)'],
    ['one emoji for another inside a mention', `@[😁](userId:1)!`, '😀!', '😀!'],
    ['an input method that writes ê over e', `Hue ${AN}`, 'Huê An', `Huê ${AN}`],
    ['a mark that comes after its letter', `Hue\u0302 ${AN}`, 'Hue\u0302\u0301 An', `Hue\u0302\u0301 ${AN}`],
    ['a name with brackets', '@[An [VN]](userId:1)', 'An [VN] x', '@[An [VN]](userId:1) x'],
    ['no change', `${AN} ${HUE}`, 'An Huế', `${AN} ${HUE}`],
    ['pasting markup', 'Hi ', `Hi ${HUE}`, `Hi ${HUE}`],
  ])('%s', (_name, value, newText, changed) => expect(edit(value, newText)).toBe(changed));

  test('of two equal names the selected one goes', () => {
    const other = '@[An](userId:9)';
    expect(edit(`${AN} ${other}`, 'An', { start: 0, end: 3 })).toBe(other);
    expect(edit(`${AN} ${other}`, 'An', { start: 2, end: 5 })).toBe(AN);
  });

  test('a long run of one letter is quick', () => {
    const started = performance.now();
    edit('a'.repeat(16_000) + AN.repeat(200), 'a'.repeat(15_999) + 'An'.repeat(200));
    expect(performance.now() - started).toBeLessThan(200);
  });
});

/** Marks the cursor, or both ends of what is selected, with "|". */
const place = (marked: string) => {
  const start = marked.indexOf('|');
  const end = Math.max(start, marked.lastIndexOf('|') - 1);
  return { ...parseValue(marked.replaceAll('|', ''), TYPES), selection: { start, end } };
};

describe('the keyword at the cursor', () => {
  test.each<[string, Record<string, string>]>([
    ['|', {}],
    ['&|', { '&': '' }],
    ['Hi @Ngu|yen', { '@': 'Ngu' }],
    ['Hi @An |', { '@': 'An ' }],
    ['Hi @An V|', { '@': 'An V' }],
    ['&hội an|', { '&': 'hội an' }],
    ['Chùa &Linh Ứng Bán Đảo Sơn Trà|', { '&': 'Linh Ứng Bán Đảo Sơn Trà' }],
    ['Hi @An went to the old town|', {}],
    ['Hi @An  w|', {}],
    ['Hi @ An|', {}],
    ['Hi @An\n|', {}],
    ['an@mail|', {}],
    ['ê@mail|', {}],
    ['(@An|', { '@': 'An' }],
    ['🌸@An|', { '@': 'An' }],
    ['@An &Hu|', { '&': 'Hu' }],
    ['@An|Hu|', {}],
  ])('%s', (marked, keywords) => {
    const { parts, plainText, selection } = place(marked);
    expect(getMentionPartSuggestionKeywords(parts, plainText, selection, TYPES)).toEqual(keywords);
  });

  test('a mention is no keyword, but one may begin right behind it', () => {
    const { parts, plainText } = parseValue(`${AN}@B`, TYPES);
    const find = (end: number) =>
      getMentionPartSuggestionKeywords(parts, plainText, { start: end, end }, TYPES);
    expect([find(2), find(4)]).toEqual([{}, { '@': 'B' }]);
    // A selection that is behind the text after a deletion.
    expect(find(9)).toEqual({ '@': 'B' });
  });
});

describe('choosing a suggestion', () => {
  const choose = (marked: string, type: PartType, id: string, name: string, kind: string) => {
    const { parts, plainText, selection } = place(marked);
    return generateValueWithAddedSuggestion(parts, type, plainText, selection, { id, name }, kind);
  };
  const spaced = { ...USER, isInsertSpaceAfterMention: true };

  test.each<[string, PartType, string, string, string, string | undefined]>([
    ['at &Ni|!', PLACE, '31', 'Night Market', 'where', 'at &[Night Market](whereId:31)!'],
    ['@|', USER, '12', 'An', 'USER', '@[An](userId:12)'],
    ['@|', USER, '12', 'An', 'user', '@[An](userId:12)'],
    ['@|', USER, '12', ' An]( [x]\nB ', 'user', '@[An( x B](userId:12)'],
    ['@|x', spaced, '12', 'An', 'user', '@[An](userId:12) x'],
    ['@| x', spaced, '12', 'An', 'user', '@[An](userId:12) x'],
    ['An|', USER, '12', 'An', 'user', undefined],
    ['&A|', USER, '12', 'An', 'user', undefined],
    ['@|', USER, '', 'An', 'user', undefined],
    ['@|', USER, '12', '[]', 'user', undefined],
  ])('%s with %#', (marked, type, id, name, kind, value) => {
    expect(choose(marked, type, id, name, kind)).toBe(value);
  });

  test('leaves the other mentions alone', () => {
    const { parts, plainText } = parseValue(`${AN} @B ${HUE}`, TYPES);
    const selection = { start: 5, end: 5 };
    const suggestion = { id: '2', name: 'Bình' };
    expect(generateValueWithAddedSuggestion(parts, USER, plainText, selection, suggestion, 'user')).toBe(
      `${AN} ${BINH} ${HUE}`,
    );
  });
});

test.each([
  ['whereId:31', { whereId: 31 }],
  ['foodId:0', {}],
  ['foodId:99999999999999999999', {}],
])('the place behind %s', (id, place_) => expect(getObjectLocation(id)).toEqual(place_));
