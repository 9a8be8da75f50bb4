/*
 * Opens the app's sheets in their variants and shows a menu sheet with its kinds of entries. The
 * two work differently: a SheetScreen is a route, opened by navigating with its props as params,
 * while the MenuSheet is mounted here and shown by local state. KitSheet is the screen at the
 * other end of that navigation.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { KivText } from '@/Components/KivText';
import { MenuSheet } from '@/Components/MenuSheet';
import { SheetScreen, type SheetScreenProps } from '@/Components/SheetScreen';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { t } from '@/Locales';

import { Section } from './Section';

/**
 * Shared by the buttons and the navigator: KitSheet has to be registered under this name for
 * navigate to reach it.
 */
export const KIT_SHEET = 'KIT_SHEET';

/** The screen that the buttons below open: a real sheet has a route of its own too. */
export const KitSheet = ({ route }: { route: { params?: SheetScreenProps } }) => (
  <SheetScreen {...route.params}>
    <ScrollView contentContainerStyle={{ padding: 20, rowGap: 20 }}>
      {Array.from({ length: 30 }, (_, index) => (
        <KivText key={String(index)}>{`${t('common.like')} ${index + 1}`}</KivText>
      ))}
    </ScrollView>
  </SheetScreen>
);

/**
 * The key is the button's label, the value the params of the route. Undefined is a case of its
 * own: KitSheet spreads it as no props, so the sheet shows its defaults.
 */
const SHEETS: Record<string, SheetScreenProps | undefined> = {
  Sheet: undefined,
  'Tall sheet': { title: 'Title', isTall: true },
  'Lighter, can rise': { title: 'Title', isTall: true, canRise: true, dimming: 0.4 },
};

export function Sheets() {
  const navigation = useNavigation<{ navigate: (name: string, params?: object) => void }>();
  const [isVisible, setIsVisible] = useState(false);
  // Shows which entry was pressed last, by its translated label.
  const [chosen, setChosen] = useState('');
  const [isFollowing, setIsFollowing] = useState(false);
  // Builds an entry whose press writes its own label into chosen. The entries below spread the
  // result and add flags to it.
  const entry = (text: string) => ({ text, onPress: () => setChosen(text) });

  // The menu's entries are built again on each render, so the follow entry changes its label as
  // soon as its state changes. The others show one special state each: save is loading, and delete
  // is marked as dangerous and as acting after the menu has hidden.
  return (
    <>
      <Section title="SheetScreen">
        {Object.entries(SHEETS).map(([name, props]) => (
          <KivButton
            key={name}
            type={BUTTON_TYPE.OUTLINE_SMALL}
            onPress={() => navigation.navigate(KIT_SHEET, props)}
          >
            {name}
          </KivButton>
        ))}
      </Section>
      <Section title="MenuSheet">
        <KivButton type={BUTTON_TYPE.OUTLINE_SMALL} onPress={() => setIsVisible(true)}>
          Menu sheet
        </KivButton>
        <KivText>{chosen}</KivText>
        <MenuSheet
          isVisible={isVisible}
          onCloseModal={() => setIsVisible(false)}
          entries={[
            entry(t('common.edit')),
            {
              ...entry(t(isFollowing ? 'common.followings' : 'profile.follow')),
              isStaying: true,
              // Stands after the spread so that it replaces the press from entry. This one
              // switches the follow state and leaves chosen as it was.
              onPress: () => setIsFollowing(!isFollowing),
            },
            { ...entry(t('common.save')), loading: true },
            { ...entry(t('common.delete')), isDangerous: true, isAfterHiding: true },
          ]}
        />
      </Section>
    </>
  );
}
