/*
 * Shows text with mentions being written and being read. `Composer` keeps the stored form of the
 * text in state and gives it both to the input and to an unseen `MentionText` laid over it. The
 * line layout of that copy goes back into `useMentionEntry`, which yields a suggestion with its
 * place while a mention is being typed. The sections after it render fixed texts, from a short one
 * to some with thousands of lines.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivButton } from '@/Components/KivButton';
import { KivText } from '@/Components/KivText';
import { KeepFocus, MentionInput, useMentionEntry } from '@/Components/MentionInput';
import { MentionText } from '@/Components/MentionText';
import { ParsedText } from '@/Components/ParsedText';
import { MENTION_TYPE } from '@/Config/posts';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { t } from '@/Locales';
import { Colors, TEXT_TYPE } from '@/Themes';
import { formatLiteral } from '@/Utils/textFolding';

import { Section } from './Section';

/**
 * `copy` starts 12 from the left, right and top, the same as the padding of `field`, so its text
 * has the width of the input and can break into the same lines. It is hidden by opacity and not by
 * `display: 'none'`, as it must still be laid out to report its lines.
 */
const useStyles = getStylesHook({
  stretched: { alignItems: 'stretch' },
  field: { padding: 12, borderRadius: 12, borderWidth: 1, borderColor: Colors.black01 },
  input: { minHeight: 160 },
  copy: { position: 'absolute', left: 12, right: 12, top: 12, opacity: 0 },
  list: { position: 'absolute', left: 12, right: 12, borderRadius: 12, backgroundColor: Colors.concrete },
  row: { paddingVertical: 12, borderBottomWidth: 1, borderColor: Colors.black01 },
  picture: { padding: 24, borderRadius: 12, backgroundColor: Colors.tundora },
});

/**
 * The second name has brackets, the very signs that enclose a name in the stored form, and an
 * emoji outside the basic range of UTF-16.
 */
const USERS = [
  { id: 12, name: 'Nguyễn Thị Ánh' },
  { id: 13, name: 'An [VN] 🌸' },
];
/**
 * One place carries a `whereId`, the other a `foodId`, so both kinds of reference can be chosen.
 */
const PLACES = [
  { id: 1, whereId: 31, name: 'Night Market' },
  { id: 2, foodId: 7, name: 'Phở Thìn Bờ Hồ' },
];

/**
 * One of each thing to be recognised: a user, a place, a hashtag, a web address, a phone number
 * and an e-mail address, with full stops and commas right after some of them.
 */
const SHORT =
  'Với @[Nguyễn Thị Ánh](userId:12) ở &[Hồ Gươm](whereId:31) #hanoi. ' +
  'www.example.com, 0912 345 678, hello@example.com, Tavuro.';
const LONG = Array.from({ length: 6 }, () => SHORT).join(' ');
/**
 * Two scripts written without blanks, an address with 400 characters after its last slash, and
 * 8192 line breaks. The first nine characters serve as React keys in `Mentions`, so they must
 * differ between entries.
 */
const ENDLESS = [
  'ハノイの旧市街を歩きました。'.repeat(20),
  'วันนี้เราไปเที่ยวฮานอยกัน'.repeat(16),
  `https://example.com/${'a1b2c3d4'.repeat(50)}`,
  'a\n'.repeat(8192),
];

function Composer() {
  const { styles } = useStyles();
  const [value, setValue] = useState('');
  // Places the list of offers 40 below the top of a line: a line at 60 puts it at 100, at most 120
  // high.
  const { inputProps, suggestion, onTextLayout } = useMentionEntry({
    findPlace: (lineTop) => ({ top: lineTop + 40, maxHeight: 120 }),
  });
  // Also tells the type checker that `suggestion` is set, which is why `choose` can use it without
  // `?.` in the user branch. With no suggestion this is false and the places are filtered, but
  // nothing of that is drawn.
  const isUser = suggestion?.mentionType === MENTION_TYPE.USER;
  const keyword = formatLiteral(suggestion?.valueMention);
  // Both sides go through `formatLiteral`, so they are compared in the same form. An empty keyword
  // is contained in each name and leaves the whole list.
  const found = (isUser ? USERS : PLACES).filter(({ name }) => formatLiteral(name).includes(keyword));

  // The position of the argument depends on the kind: a place is passed second, a user third with
  // `undefined` before it.
  const choose = (offer: (typeof found)[number]) =>
    isUser
      ? suggestion.ON_SUGGESTION_PRESS(MENTION_TYPE.USER, undefined, offer)
      : suggestion?.ON_SUGGESTION_PRESS(MENTION_TYPE.LOCATION, offer);

  // The offers are wrapped in `KeepFocus`, as pressing one happens while the input is being
  // edited. The text below the field prints the stored form, so the markup behind a chosen name
  // can be seen. The button puts a ready text into the state, which tries the input with mentions
  // it did not create itself.
  return (
    <Section title="Type @ or &" style={styles.stretched}>
      <View style={styles.field}>
        <MentionInput
          {...inputProps}
          value={value}
          onChange={setValue}
          placeholder={t('common.guide.mention')}
          style={styles.input}
        />
        <MentionText
          content={value}
          onTextLayout={onTextLayout}
          disablePress
          aria-hidden
          containerStyle={styles.copy}
        />
        {suggestion && (
          <KeepFocus>
            <View style={[styles.list, suggestion.containerStyle]}>
              {found.map((offer) => (
                <ButtonPreventDoubleClick key={offer.id} style={styles.row} onPress={() => choose(offer)}>
                  <KivText>{offer.name}</KivText>
                </ButtonPreventDoubleClick>
              ))}
              {!found.length && <KivText style={styles.row}>{t('common.not.found')}</KivText>}
            </View>
          </KeepFocus>
        )}
      </View>
      <KivText testID="stored" type={TEXT_TYPE.TIPS_2}>
        {value}
      </KivText>
      <KivButton type={BUTTON_TYPE.OUTLINE_SMALL} onPress={() => setValue(SHORT)}>
        {t('common.edit')}
      </KivButton>
    </Section>
  );
}

export function Mentions() {
  const { styles } = useStyles();
  return (
    <>
      <Composer />
      <Section title="A short text" style={styles.stretched}>
        <MentionText content={SHORT} />
      </Section>
      <Section title="A long one folds" style={styles.stretched}>
        <MentionText content={LONG} />
      </Section>
      <Section title="Without blanks, and of thousands of lines" style={styles.stretched}>
        {ENDLESS.map((content) => (
          <MentionText key={content.slice(0, 9)} content={content} />
        ))}
      </Section>
      <Section title="Two lines, no link, nothing to press" style={styles.stretched}>
        <MentionText content={LONG} numberOfLines={2} hideShowMore disablePress />
      </Section>
      <Section title="Over a picture" style={[styles.stretched, styles.picture]}>
        <MentionText
          content="@[An](userId:12) ở &[Hồ Gươm](whereId:31)"
          textStyleProps={{ color: 'white', textAlign: 'center', fontSize: 24 }}
          textMentionStyleProps={{ fontSize: 24 }}
          colorMentionUser={Colors.sunglow}
          colorMentionLocation={Colors.malibu}
        />
      </Section>
      <Section title="ParsedText">
        <ParsedText parse={[{ pattern: /Tavuro/, style: { color: Colors.azureRadiance } }]}>
          Xin chào, đây là Tavuro.
        </ParsedText>
      </Section>
    </>
  );
}
