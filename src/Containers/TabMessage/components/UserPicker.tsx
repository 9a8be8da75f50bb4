import type { ReactElement, ReactNode } from 'react';
import { View } from 'react-native';

import { EmptyState } from '@/Components/EmptyState';
import { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import { Header } from '@/Components/Header';
import { KivButton } from '@/Components/KivButton';
import { KivInputSearch } from '@/Components/KivInputSearch';
import { KivList } from '@/Components/KivList';
import { KivText } from '@/Components/KivText';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { getStylesHook } from '@/HOOK/getStylesHook';
import type { Pages } from '@/HOOK/usePages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Device, TEXT_TYPE } from '@/Themes';

const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  field: { marginHorizontal: 16, marginTop: 10 },
  title: { marginHorizontal: 16, marginVertical: 12 },
  list: { flex: 1 },
  rows: { flexGrow: 1, _paddingBottom: Device.BOTTOM_BAR_HEIGHT },
}));

type Props<User extends object> = {
  title: string;
  /** The button at the right of the header. */
  action?: { label: string; onPress: () => void; isEnabled: boolean; isLoading?: boolean };
  pages: Pages<User>;
  keyword: string;
  onChangeKeyword: (text: string) => void;
  renderUser: (user: User) => ReactElement;
  /** What the rows depend on besides their own record. */
  extraData?: unknown;
  autoFocus?: boolean;
  /** Stands between the search field and the list. */
  children?: ReactNode;
};

/** A screen to choose people on: a search field, perhaps those who were chosen, and the people themselves. */
export const UserPicker = withMemo(<User extends object>(props: Props<User>) => {
  const { styles, dynamicColors } = useStyles();
  const { title, action, pages, keyword, onChangeKeyword, renderUser, extraData, autoFocus, children } =
    props;
  return (
    <View style={styles.screen}>
      <Header
        title={title}
        titleType={TEXT_TYPE.BUTTON_1}
        RightComponent={
          action && (
            <KivButton
              type={BUTTON_TYPE.ONLY_TEXT_SMALL}
              textColor={action.isEnabled ? dynamicColors.azureRadiance : dynamicColors.gray}
              disabled={!action.isEnabled}
              loading={action.isLoading}
              onPress={action.onPress}
            >
              {action.label}
            </KivButton>
          )
        }
      />
      <KivInputSearch
        placeholder={t('profile.follow.enter.user.name')}
        autoFocus={autoFocus}
        autoCorrect={false}
        onChangeText={onChangeKeyword}
        containerStyle={styles.field}
      />
      {children}
      <KivText type={TEXT_TYPE.HEADING_4} style={styles.title}>
        {t('common.suggestions')}
      </KivText>
      <KivList
        pages={pages}
        extraData={extraData}
        renderItem={({ item }) => renderUser(item)}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        style={styles.list}
        contentContainerStyle={styles.rows}
        ListEmptyComponent={
          <EmptyState type={keyword ? EMPTY_STATE_TYPE.NOT_FOUND : EMPTY_STATE_TYPE.DATA_EMPTY} />
        }
      />
    </View>
  );
});
