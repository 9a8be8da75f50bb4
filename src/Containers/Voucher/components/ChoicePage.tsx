import { View } from 'react-native';

import { EmptyState } from '@/Components/EmptyState';
import { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import { Header } from '@/Components/Header';
import { KivButton } from '@/Components/KivButton';
import { KivInputSearch } from '@/Components/KivInputSearch';
import { KivList, type KivListProps } from '@/Components/KivList';
import { KeyboardSpace } from '@/Components/Modal/KeyboardSpace';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useKeyboard } from '@/HOOK/useKeyboard';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Device, Size } from '@/Themes';

const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  field: { marginHorizontal: 12 },
  list: { flex: 1 },
  // Above the keyboard.
  empty: { marginTop: 60 },
  submit: { marginHorizontal: 12, marginTop: 8, _marginBottom: Device.BOTTOM_BAR_HEIGHT + Size.width20 },
  onKeyboard: { marginBottom: 8 },
}));

type Props<Item extends object> = KivListProps<Item> & {
  title: string;
  /** Something was searched for: an empty list says that nothing was found. */
  isSearch: boolean;
  /** What to do while there is nothing to choose yet. */
  emptyText?: string;
  onChangeText: (text: string) => void;
  autoFocus?: boolean;
  submitText: string;
  onSubmit: () => void;
};

/** A list that the user searches and ticks some of; the button below hands the choice back. */
export const ChoicePage = withMemo(<Item extends object>(props: Props<Item>) => {
  const { title, isSearch, emptyText, onChangeText, autoFocus, submitText, onSubmit, ...list } = props;
  const { styles, dynamicColors } = useStyles();
  const [keyboardHeight] = useKeyboard();
  return (
    <View style={styles.screen}>
      <Header title={title} />
      <KivInputSearch
        placeholder={t('common.enter.keyword')}
        onChangeText={onChangeText}
        autoFocus={autoFocus}
        containerStyle={styles.field}
      />
      <KivList<Item>
        ListEmptyComponent={
          <EmptyState
            type={isSearch ? EMPTY_STATE_TYPE.NOT_FOUND : EMPTY_STATE_TYPE.DATA_EMPTY}
            text={isSearch ? undefined : emptyText}
            style={styles.empty}
          />
        }
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        style={styles.list}
        {...(list as unknown as KivListProps<Item>)}
      />
      <KivButton
        type={BUTTON_TYPE.SOLID}
        color={dynamicColors.azureRadiance}
        style={[styles.submit, keyboardHeight > 0 && styles.onKeyboard]}
        onPress={onSubmit}
      >
        {submitText}
      </KivButton>
      <KeyboardSpace />
    </View>
  );
});
