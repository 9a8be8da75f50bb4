import { useState } from 'react';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivButton } from '@/Components/KivButton';
import { KivText } from '@/Components/KivText';
import { KeepFocus, MentionInput } from '@/Components/MentionInput';
import {
  generateValueWithAddedSuggestion,
  getMentionPartSuggestionKeywords,
  parseValue,
  type Selection,
} from '@/Components/mentionKit';
import { MentionText } from '@/Components/MentionText';
import { ParsedText } from '@/Components/ParsedText';
import { MENTION_TYPE } from '@/Config/posts';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { partTypes } from '@/Constants/mentions';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { t } from '@/Locales';
import { Colors, TEXT_TYPE } from '@/Themes';
import { formatLiteral } from '@/Utils/textFolding';

import { Section } from './Section';

const useStyles = getStylesHook({
  stretched: { alignItems: 'stretch' },
  field: { padding: 12, borderRadius: 12, borderWidth: 1, borderColor: Colors.black01 },
  input: { minHeight: 60, maxHeight: 160 },
  row: { paddingVertical: 12, borderBottomWidth: 1, borderColor: Colors.black01 },
  picture: { padding: 24, borderRadius: 12, backgroundColor: Colors.tundora },
});

const OFFERS = {
  [MENTION_TYPE.USER]: [
    { id: '12', name: 'Nguyễn Thị Ánh', kind: 'USER' },
    { id: '13', name: 'An [VN] 🌸', kind: 'USER' },
  ],
  [MENTION_TYPE.LOCATION]: [
    { id: '31', name: 'Night Market', kind: 'where' },
    { id: '7', name: 'Phở Thìn Bờ Hồ', kind: 'food' },
  ],
};

const SHORT =
  'Với @[Nguyễn Thị Ánh](userId:12) ở &[Hồ Gươm](whereId:31) #hanoi. ' +
  'www.example.com, 0912 345 678, hello@example.com, Tavuro.';
const LONG = Array.from({ length: 6 }, () => SHORT).join(' ');

function Composer() {
  const { styles } = useStyles();
  const [value, setValue] = useState('');
  const [selection, setSelection] = useState<Selection>({ start: 0, end: 0 });
  const [shown, setShown] = useState<MENTION_TYPE>();

  const { parts, plainText } = parseValue(value, partTypes);
  const partType = partTypes.find(({ type }) => type === shown);
  const keyword =
    partType && getMentionPartSuggestionKeywords(parts, plainText, selection, partTypes)[partType.trigger];
  const offers = shown ? OFFERS[shown] : [];
  const found = offers.filter(({ name }) => formatLiteral(name).includes(formatLiteral(keyword)));

  const choose = ({ id, name, kind }: (typeof offers)[number]) => {
    if (!partType) return;
    const changed = generateValueWithAddedSuggestion(
      parts,
      partType,
      plainText,
      selection,
      { id, name },
      kind,
    );
    if (changed) setValue(changed);
  };

  return (
    <Section title="Type @ or &" style={styles.stretched}>
      <MentionInput
        value={value}
        onChange={setValue}
        partTypes={partTypes}
        placeholder={t('common.guide.mention')}
        containerStyle={styles.field}
        style={styles.input}
        showSuggestion={!!shown}
        onShowSuggest={setShown}
        onHideSuggest={() => setShown(undefined)}
        onSelectionChange={({ nativeEvent }) => setSelection(nativeEvent.selection)}
      />
      {!!shown && (
        <KeepFocus>
          {found.map((offer) => (
            <ButtonPreventDoubleClick key={offer.id} style={styles.row} onPress={() => choose(offer)}>
              <KivText>{offer.name}</KivText>
            </ButtonPreventDoubleClick>
          ))}
          {!found.length && <KivText style={styles.row}>{t('common.not.found')}</KivText>}
        </KeepFocus>
      )}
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
