import { useRef, useState } from 'react';
import { View } from 'react-native';

import { FocusChangeText, type FocusChangeTextRef } from '@/Components/FocusChangeText';
import { KivButton } from '@/Components/KivButton';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { NameBadge } from '@/Components/NameBadge';
import { getReactionTabs, ReactionTabs } from '@/Components/ReactionTabs';
import { ShadowView } from '@/Components/ShadowView';
import { SocialStatisticInfo } from '@/Components/SocialStatisticInfo';
import { SwipeDownGuide } from '@/Components/SwipeDownGuide';
import type { EMOTICON_TYPE } from '@/Config/emoticons';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { RequireLoginService } from '@/Navigation/service';
import { t } from '@/Locales';
import { Images } from '@/Themes';

import { Section } from './Section';

const reactions = (...types: EMOTICON_TYPE[]) => types.map((emoticonType) => ({ emoticonType }));

function FastText() {
  const text = useRef<FocusChangeTextRef>(null);
  const [start] = useState(Date.now);
  return (
    <KivButton
      type={BUTTON_TYPE.OUTLINE_SMALL}
      onPress={() => text.current?.setText(`${((Date.now() - start) / 1000).toFixed(1)} s`)}
    >
      <FocusChangeText ref={text} text="0.0 s" />
    </KivButton>
  );
}

/** Names, counts and boxes. */
export const Widgets = () => (
  <>
    <Section title="Names">
      <NameBadge name="Nguyễn Thị Ánh" userId={2} />
      <NameBadge name="Nguyễn Thị Ánh" userId={2} userLabel={{ first1000: true }} />
      <NameBadge
        name="Công Tằng Tôn Nữ Hoàng Thị Phương Thảo Nguyên"
        numberOfLines={1}
        userLabel={{ first1000: true }}
      />
      <NameBadge name="Minh" userId={2} disabled>
        <KivText> and 3 others</KivText>
      </NameBadge>
    </Section>
    <Section title="Answers to a post" style={{ alignItems: 'stretch' }}>
      <SocialStatisticInfo reactionList={reactions('LIKE')} totalReaction={0} />
      <SocialStatisticInfo
        reactionList={reactions('LIKE')}
        totalReaction={12}
        totalComment={3}
        totalShare={1}
      />
      <SocialStatisticInfo
        reactionList={reactions('LOVE', 'HAHA')}
        totalReaction={1500}
        totalComment={25000}
        totalShare={2000000}
      />
    </Section>
    <Section title="Those who reacted, by kind" style={{ alignItems: 'stretch', height: 120 }}>
      <ReactionTabs
        tabs={getReactionTabs([
          { emoticonId: 'LOVE', count: 12 },
          { emoticonId: 'HAHA', count: 3 },
        ])}
        renderList={({ emotionTotal }) => <KivText>{emotionTotal}</KivText>}
      />
    </Section>
    <Section title="Boxes with a shadow" style={{ flexDirection: 'row' }}>
      <ShadowView style={{ padding: 16, borderRadius: 12 }}>
        <KivText>Box</KivText>
      </ShadowView>
      <ShadowView style={{ padding: 16, borderRadius: 12 }} onPress={RequireLoginService.show}>
        <KivText>Button</KivText>
      </ShadowView>
    </Section>
    <Section title="A text that changes alone">
      <FastText />
    </Section>
    <Section title="Map under a sheet" style={{ alignItems: 'stretch' }}>
      <View style={{ height: 120 }}>
        <KivImage source={Images.map2} style={{ flex: 1 }} />
        <SwipeDownGuide description={t('common.zoom.down.to.view.map')} />
      </View>
    </Section>
  </>
);
