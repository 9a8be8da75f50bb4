/*
 * Renders sample sections for buttons, badges, headers and a long list. Sections that react to
 * presses keep their state locally, so a press redraws only its own section. The looks are
 * generated from the enum of button types, so a new type appears without a change here. The long
 * list works through two refs instead of state: one lets the button reach the list, the other lets
 * the list report its scrolling to the button.
 */
import { useRef, useState } from 'react';
import { FlatList } from 'react-native';

import { ButtonIconWithBadge } from '@/Components/ButtonIconWithBadge';
import { ButtonNotification } from '@/Components/ButtonNotification';
import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { ButtonScrollToTop, type ButtonScrollToTopRef } from '@/Components/ButtonScrollToTop';
import { ButtonSelect } from '@/Components/ButtonSelect';
import { Header } from '@/Components/Header';
import { KivButton } from '@/Components/KivButton';
import { KivText } from '@/Components/KivText';
import { NumberBadge } from '@/Components/NumberBadge';
import { TouchableRipple } from '@/Components/TouchableRipple';
import { TouchableScale } from '@/Components/TouchableScale';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { useColors } from '@/HOOK/useColors';
import { t, type TextKey } from '@/Locales';

import { Section } from './Section';

/**
 * Handed to `Section` as a style, where it turns the column into a wrapping line; `[row, { gap: 24
 * }]` also widens the gap from 12.
 */
const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' } as const;
/**
 * A numeric enum also holds the way back from number to name, so its values mix both: for `{ A, B
 * }` they are 'A', 'B', 0, 1. The filter keeps 0 and 1; without it each type would come twice,
 * once as a string.
 */
const TYPES = Object.values(BUTTON_TYPE).filter((type): type is BUTTON_TYPE => typeof type === 'number');

/**
 * `BUTTON_TYPE[type]` uses that way back to get the name for the title. The button that is only an
 * icon has no text, so it needs a label for screen readers.
 */
const Looks = () => (
  <>
    {TYPES.map((type) => (
      <Section key={type} title={BUTTON_TYPE[type]} style={row}>
        <KivButton type={type}>{t('common.save')}</KivButton>
        <KivButton type={type} icon="notification" fullRounded={false}>
          {t('common.save')}
        </KivButton>
        <KivButton type={type} loading>
          {t('common.save')}
        </KivButton>
        <KivButton type={type} icon="notification" disabled>
          {t('common.save')}
        </KivButton>
        <KivButton type={type} icon="notification" isOnlyIcon accessibilityLabel={t('common.notification')} />
      </Section>
    ))}
  </>
);

function Pressables() {
  const { concrete, tundora } = useColors();
  const [count, setCount] = useState(0);
  // Counts from the latest value, not the one of the last render, so two quick presses before a
  // redraw add 2. The samples share this counter, so the title shows whether a quick second press
  // got through.
  const press = () => setCount((value) => value + 1);
  const box = { padding: 16, borderRadius: 12, backgroundColor: concrete };
  return (
    <Section title={`Pressables, pressed ${count} times`}>
      <TouchableScale style={box} onPress={press}>
        <KivText color={tundora}>Shrinks</KivText>
      </TouchableScale>
      <TouchableScale style={box} isPreventDoubleClick={false} onPress={press}>
        <KivText color={tundora}>Shrinks, counts every press</KivText>
      </TouchableScale>
      <ButtonPreventDoubleClick style={box} onPress={press}>
        <KivText color={tundora}>Fades</KivText>
      </ButtonPreventDoubleClick>
      <ButtonPreventDoubleClick componentType="text" onPress={press}>
        A text to press
      </ButtonPreventDoubleClick>
      <TouchableRipple style={box} onPress={press}>
        <KivText color={tundora}>Ripples from the touched point</KivText>
      </TouchableRipple>
    </Section>
  );
}

function Choices() {
  // Holds the key, not the translated label, so exactly one of the two is active: choosing
  // 'common.dark' turns 'common.light' off.
  const [chosen, setChosen] = useState<TextKey>('common.light');
  return (
    <Section title="Choices" style={[row, { gap: 24 }]}>
      {(['common.light', 'common.dark'] as const).map((key) => (
        <ButtonSelect key={key} label={t(key)} active={key === chosen} onPress={() => setChosen(key)} />
      ))}
      <ButtonSelect
        label={t('common.language')}
        iconLeft={{ name: 'notification', style: { marginRight: 8 } }}
      />
      <ButtonSelect loading />
    </Section>
  );
}

const Badges = () => (
  <Section title="Badges and bell" style={[row, { gap: 24 }]}>
    <NumberBadge value={9} />
    <NumberBadge value={10} />
    {[0, 3, 12].map((count) => (
      <ButtonIconWithBadge
        key={count}
        iconName="message-circle"
        countNew={count}
        accessibilityLabel="Chats"
      />
    ))}
    <ButtonIconWithBadge iconName="message-circle" disable accessibilityLabel="Chats" />
    <ButtonNotification />
  </Section>
);

const Headers = () => (
  <Section title="Headers" style={{ alignItems: 'stretch' }}>
    <Header title={t('common.notification')} />
    <Header
      title="A title that is far too long for the bar of one small phone"
      RightComponent={<ButtonNotification />}
    />
    <Header title={t('common.notification')} titleCenter={false} onPressTitle={() => undefined} />
  </Section>
);

function LongList() {
  const { black01 } = useColors();
  const list = useRef<FlatList<number>>(null);
  // The list forwards its scroll events here with `?.`, as the ref is null until the button has
  // mounted. Being a ref, it causes no redraw of this section while the list moves.
  const button = useRef<ButtonScrollToTopRef>(null);
  // The fixed height of 400 bounds the list, so that its 200 rows scroll inside the section.
  return (
    <Section
      title="Way back to the top of a long list"
      style={{ height: 400, alignItems: 'stretch', overflow: 'hidden' }}
    >
      <FlatList
        ref={list}
        data={Array.from({ length: 200 }, (_, index) => index)}
        renderItem={({ item }) => (
          <KivText style={{ padding: 16, borderBottomWidth: 1, borderColor: black01 }}>{item}</KivText>
        )}
        onScroll={(event) => button.current?.onScroll(event)}
      />
      <ButtonScrollToTop ref={button} listRef={list} />
    </Section>
  );
}

export const Buttons = () => (
  <>
    <Pressables />
    <Choices />
    <Badges />
    <Headers />
    <Looks />
    <LongList />
  </>
);
