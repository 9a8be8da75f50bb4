/*
 * Lays a list of choices over the screen of a form field, with a button behind it that fills the
 * screen and closes it. The outer view and the list report their layout to the logic hook, which
 * answers with a position that is merged over the list's style. The first drawing therefore uses
 * starting values; the fade holds the opacity at 0 during its delay of 100 ms, in which the
 * measured position can take effect unseen. A press on a row hands its suggestion to the same
 * hook, which also closes the screen.
 */
import { ScrollView, View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { ShadowView } from '@/Components/ShadowView';
import { t, type TextKey } from '@/Locales';

import { SuggestionItem } from './components/SuggestionItem';
import { useSuggestionKivInputLogic, type Props } from './SuggestionKivInput.logic';
import { useStyles } from './SuggestionKivInput.styles';

// Unlike an entering animation it leaves the list open to the keyboard's focus from the start.
const APPEARING = {
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDelay: 100,
  animationDuration: 200,
  animationFillMode: 'both',
} as const;

/** The choices of a form field, laid over the screen that the field is on. */
export function SuggestionKivInput(props: Props) {
  const { styles } = useStyles();
  const { screen, params, handlers, position } = useSuggestionKivInputLogic(props);
  const { suggestions, selectedSuggestion, useI18nKey, suggestionItemProps } = params;
  // It is -1 without a choice, and also when the chosen value is not among the suggestions. Then
  // no row is checked and Math.max(0, -1) lets the first row take the focus. At 2 the third row
  // gets both. Of rows with equal values only the first is checked.
  const selectedIndex = selectedSuggestion
    ? suggestions.findIndex(({ value }) => value === selectedSuggestion.value)
    : -1;
  return (
    <View ref={screen} style={styles.screen} onLayout={handlers.ON_SCREEN_LAYOUT} role="dialog" aria-modal>
      <ButtonPreventDoubleClick
        activeOpacity={1}
        accessibilityLabel={t('common.close')}
        style={styles.outside}
        onPress={handlers.ON_CLOSE}
      />
      <ShadowView style={[styles.list, position, APPEARING]} onLayout={handlers.ON_LIST_LAYOUT}>
        <ScrollView style={styles.scroll} keyboardShouldPersistTaps="handled">
          {suggestions.map((suggestion, index) => (
            <SuggestionItem
              key={suggestion.value ?? suggestion.label}
              label={useI18nKey ? t(suggestion.label as TextKey) : suggestion.label}
              isSelected={index === selectedIndex}
              takesFocus={index === Math.max(0, selectedIndex)}
              buttonProps={suggestionItemProps}
              onPress={() => handlers.ON_SELECT(suggestion)}
            />
          ))}
        </ScrollView>
      </ShadowView>
    </View>
  );
}
