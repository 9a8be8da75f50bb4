import { useState } from 'react';

import { handleTag, KivText, textStyle } from '@/Components/KivText';
import { VersionText } from '@/Components/VersionText';
import { useColors } from '@/HOOK/useColors';
import { t } from '@/Locales';
import { Colors, TEXT_TYPE } from '@/Themes';
import { HASH_TAG_REGEX_STRING, MENTION_REGEX_STRING } from '@/Utils/textPatterns';

import { Section } from './Section';

const TYPES = Object.keys(textStyle).map(Number);

const POST =
  'With @[Nguyễn Thị Ánh](userId:42) at &[Hồ Gươm](whereId:5) #hanoi. ' +
  'See https://example.com/plan?id=3, call 0912 345 678 or write to hello@example.com.';

function ParsedPost() {
  const { azureRadiance, deepSea } = useColors();
  const [pressed, setPressed] = useState('');
  const link = { style: { color: azureRadiance }, onPress: setPressed };
  return (
    <>
      <KivText
        type={TEXT_TYPE.BODY_1}
        lineHeight={24}
        parse={[
          {
            pattern: new RegExp(MENTION_REGEX_STRING, 'i'),
            style: [textStyle[TEXT_TYPE.TITLE_1], { color: deepSea }],
            renderText: (_text, [, name]) => name,
            onPress: handleTag,
          },
          { pattern: new RegExp(HASH_TAG_REGEX_STRING), ...link },
          { type: 'url', ...link },
          { type: 'email', ...link },
          { type: 'phone', ...link },
        ]}
      >
        {POST}
      </KivText>
      <KivText type={TEXT_TYPE.TIPS_2}>{`Pressed: ${pressed}`}</KivText>
    </>
  );
}

export const Texts = () => (
  <>
    <Section title="Text types">
      {TYPES.map((type) => (
        <KivText key={type} type={type}>
          {`${TEXT_TYPE[type]} ${t('common.notification')}`}
        </KivText>
      ))}
    </Section>
    <Section title="Mentions, tags and links">
      <ParsedPost />
    </Section>
    <Section title="One line, cut at its end" style={{ alignItems: 'stretch' }}>
      <KivText numberOfLines={1}>{POST}</KivText>
    </Section>
    <Section title="On a picture" style={{ padding: 12, backgroundColor: Colors.black2 }}>
      <VersionText />
    </Section>
  </>
);
