/*
 * A tab bar picks one group of components, and the page draws that group below it. `GROUPS` drives
 * both parts: each entry gives a button its label and the page its component, and tells whether
 * the page must supply the scrolling. Colour scheme and language are changed through the store,
 * while the chosen group is local state. That state sits above the view keyed by language, so a
 * change of language redraws everything yet stays on the same group.
 */
import { useState, type ComponentType } from 'react';
import { ScrollView, View } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { KivText } from '@/Components/KivText';
import { LANGUAGE } from '@/Config/language';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { t } from '@/Locales';
import { LanguageActions, LanguageSelectors } from '@/State/Language';
import { SettingActions } from '@/State/Setting';
import { Colors, TEXT_TYPE } from '@/Themes';

import { Buttons } from './buttons';
import { Cards, EmptyStates } from './cards';
import { Choices } from './choices';
import { Dialogs } from './dialogs';
import { Filters } from './filters';
import { Galleries } from './gallery';
import { Inputs } from './inputs';
import { Lists } from './lists';
import { MediaLayouts, VideoFeed } from './media';
import { Mentions } from './mentions';
import { People } from './people';
import { Pictures } from './pictures';
import { PlaceMaps, Places } from './places';
import { PlainPosts } from './plainPosts';
import { PlainRows } from './plainRows';
import { Posting } from './posting';
import { PostCards } from './postCards';
import { Posts } from './posts';
import { RatingAndSkeletons } from './rating';
import { Rows } from './rows';
import { Sheets } from './sheets';
import { Stickers } from './stickers';
import { Texts } from './texts';
import { Widgets } from './widgets';

/**
 * `name` is at once the label, the React key of the button and the key of the scroll view, so it
 * has to be unique.
 */
type Group = {
  name: string;
  View: ComponentType;
  /** For groups of lists: they get the whole page and scroll by themselves. */
  scrollsItself?: boolean;
};

/**
 * The order here is the order of the tabs, and the first entry is open at the start. A group that
 * brings its own vertical list needs `scrollsItself`; without it, the list would sit inside a
 * vertical `ScrollView` that gives it no bounded height, and it could not limit itself to the rows
 * in view.
 */
const GROUPS: Group[] = [
  { name: 'Texts', View: Texts },
  { name: 'Mentions', View: Mentions },
  { name: 'Buttons', View: Buttons },
  { name: 'Inputs', View: Inputs },
  { name: 'Pictures', View: Pictures },
  { name: 'People', View: People },
  { name: 'Rating', View: RatingAndSkeletons },
  { name: 'Dialogs', View: Dialogs },
  { name: 'Choices', View: Choices },
  { name: 'Sheets', View: Sheets },
  { name: 'Filters', View: Filters },
  { name: 'Cards', View: Cards },
  { name: 'Widgets', View: Widgets },
  { name: 'Places', View: Places },
  { name: 'Place maps', View: PlaceMaps, scrollsItself: true },
  { name: 'Empty', View: EmptyStates },
  { name: 'Posting', View: Posting },
  { name: 'Posts', View: Posts, scrollsItself: true },
  { name: 'Post cards', View: PostCards },
  { name: 'Plain posts', View: PlainPosts, scrollsItself: true },
  { name: 'Plain rows', View: PlainRows, scrollsItself: true },
  { name: 'Lists', View: Lists, scrollsItself: true },
  { name: 'Rows', View: Rows, scrollsItself: true },
  { name: 'Media', View: MediaLayouts, scrollsItself: true },
  { name: 'Videos', View: VideoFeed, scrollsItself: true },
  { name: 'Gallery', View: Galleries },
  { name: 'Stickers', View: Stickers, scrollsItself: true },
];

/**
 * A `ScrollView` grows and shrinks by default, so `bar` turns both off; otherwise the row of tabs
 * would share the page's height with the group below. `ownScroll` has `flex: 1` to give a list the
 * rest of the page as its height.
 */
const useStyles = getStylesHook({
  page: { flex: 1, backgroundColor: Colors.white },
  bar: { flexGrow: 0, flexShrink: 0, borderBottomWidth: 1, borderColor: Colors.black01 },
  barContent: { gap: 8, paddingHorizontal: 16, paddingVertical: 10 },
  switches: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingTop: 10 },
  title: { flex: 1 },
  group: { padding: 16, paddingBottom: 60 },
  ownScroll: { flex: 1 },
});

/** Shows every shared component in all its states. For development only. */
export default function KitPage() {
  const dispatch = useAppDispatch();
  const { styles, isDarkMode } = useStyles();
  const language = useAppSelector(LanguageSelectors.selectLanguage);
  // Holds the entry itself, not its name or index; the tabs compare by reference to find the
  // selected one.
  const [shown, setShown] = useState(GROUPS[0]);

  // Works from the scheme now in effect, as `useStyles` reports it, and stores the opposite as an
  // explicit choice.
  const switchScheme = () =>
    dispatch(SettingActions.updateColorScheme({ colorSchemeName: isDarkMode ? 'light' : 'dark' }));
  // Anything other than `VI` leads to `VI`, so the switch has two outcomes whatever the store
  // holds.
  const switchLanguage = () =>
    dispatch(LanguageActions.setLanguageLocal(language === LANGUAGE.VI ? LANGUAGE.EN : LANGUAGE.VI));

  // Each button names what a press leads to, not the present state: in dark mode the label is the
  // one for light. The language names are written out instead of translated, so a reader can find
  // their own in either language.
  const switches = (
    <View style={styles.switches}>
      <KivText type={TEXT_TYPE.HEADING_3_1} style={styles.title}>
        Kit
      </KivText>
      <KivButton type={BUTTON_TYPE.OUTLINE_SMALL} onPress={switchScheme}>
        {t(isDarkMode ? 'common.light' : 'common.dark')}
      </KivButton>
      <KivButton type={BUTTON_TYPE.OUTLINE_SMALL} onPress={switchLanguage}>
        {language === LANGUAGE.VI ? 'English' : 'Tiếng Việt'}
      </KivButton>
    </View>
  );

  // The key on the lower `ScrollView` mounts a new one for each group, so a group opens at its top
  // instead of at the offset of the one before. `keyboardShouldPersistTaps` lets a button inside
  // take a tap while the keyboard is open, where the default would spend the first tap on closing
  // it.
  return (
    // Texts are read while a component is drawn: all of them start anew in another language.
    <View key={language} style={styles.page}>
      {switches}
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.bar}
        contentContainerStyle={styles.barContent}
      >
        {GROUPS.map((group) => (
          <KivButton
            key={group.name}
            type={group === shown ? BUTTON_TYPE.SOLID_SMALL : BUTTON_TYPE.OUTLINE_SMALL}
            accessibilityRole="tab"
            aria-selected={group === shown}
            onPress={() => setShown(group)}
          >
            {group.name}
          </KivButton>
        ))}
      </ScrollView>
      {shown.scrollsItself ? (
        <View style={styles.ownScroll}>
          <shown.View />
        </View>
      ) : (
        <ScrollView key={shown.name} contentContainerStyle={styles.group} keyboardShouldPersistTaps="handled">
          <shown.View />
        </ScrollView>
      )}
    </View>
  );
}
