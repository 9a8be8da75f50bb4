/*
 * Lays out a whole screen for choosing people: header, search field, a slot for the caller's
 * children, an optional title and the list. It holds neither the people nor the choice: typed text
 * goes out through onChangeKeyword, and the caller answers with new pages and a new keyword.
 * Drawing a person and reacting to a press on one are left to renderUser. What it decides itself
 * is when the list title shows and which empty state stands in for missing rows.
 */
import type { ReactElement, ReactNode } from 'react';
import { View } from 'react-native';

import { EmptyState } from '@/Components/EmptyState';
import { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import { Header } from '@/Components/Header';
import { HeaderAction } from '@/Components/Header/HeaderAction';
import { KeepBelow } from '@/Components/KeepBelow';
import { KivInputSearch } from '@/Components/KivInputSearch';
import { KivList } from '@/Components/KivList';
import { KivText } from '@/Components/KivText';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { ListPlaceContext, useListPlace } from '@/HOOK/useListPlace';
import type { Pages } from '@/HOOK/usePages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Device, Images, TEXT_TYPE } from '@/Themes';

const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  field: { marginHorizontal: 12, marginTop: 10, marginBottom: 8 },
  title: { marginHorizontal: 12, marginVertical: 8 },
  list: { flex: 1 },
  rows: { flexGrow: 1, _paddingBottom: Device.BOTTOM_BAR_HEIGHT },
  empty: { marginTop: 24 },
  nobody: { height: 130 },
}));

/**
 * User may be any object, since the picker reads none of its fields and hands each row to
 * renderUser as it is.
 */
export type UserPickerProps<User extends object> = {
  title: string;
  /** The button at the right of the header. */
  action?: { label: string; onPress: () => void; isEnabled: boolean; isLoading?: boolean };
  /**
   * Must already fit the keyword; nothing is filtered here.
   */
  pages: Pages<User>;
  /**
   * Not written back into the search field. It serves to tell a search without a match from a list
   * that is empty anyway.
   */
  keyword: string;
  /**
   * Gets the text of the field. A caller that does not turn it into a new keyword and new pages
   * leaves the list as it was.
   */
  onChangeKeyword: (text: string) => void;
  renderUser: (user: User) => ReactElement;
  /** Why there is nobody, also without a keyword; otherwise the user has no contacts. */
  emptyType?: EMPTY_STATE_TYPE;
  /**
   * True when left out. Even then the title needs rows or a running load, so it does not stand
   * above the empty state.
   */
  hasListTitle?: boolean;
  autoFocus?: boolean;
  /** Stands between the search field and the list. When it grows or goes, the rows stay under the finger. */
  children?: ReactNode;
};

/** A screen to choose people on: a search field, perhaps those who were chosen, and the people themselves. */
export const UserPicker = withMemo(<User extends object>(props: UserPickerProps<User>) => {
  const { styles } = useStyles();
  const { title, action, pages, keyword, renderUser, emptyType, hasListTitle = true } = props;
  // Both halves belong together: place reaches KeepBelow through the context and listRef goes to
  // the list, which is how a change in the height of the children can be matched by the list's
  // position. Taking them from separate calls would break that link.
  const { place, listRef } = useListPlace();
  // A keyword outweighs emptyType: with "an" typed the result is NOT_FOUND, even if the caller
  // gave DATA_EMPTY. With nothing typed it is the caller's type, or undefined, which picks the
  // picture and text about followers below. That check compares with undefined, so a type with a
  // falsy value would still count as given.
  const whyEmpty = keyword ? EMPTY_STATE_TYPE.NOT_FOUND : emptyType;
  return (
    <View style={styles.screen}>
      <Header
        title={title}
        RightComponent={
          action && (
            <HeaderAction disabled={!action.isEnabled} loading={action.isLoading} onPress={action.onPress}>
              {action.label}
            </HeaderAction>
          )
        }
      />
      <KivInputSearch
        placeholder={t('profile.follow.enter.user.name')}
        autoFocus={props.autoFocus}
        onChangeText={props.onChangeKeyword}
        containerStyle={styles.field}
      />
      <ListPlaceContext value={place}>
        <KeepBelow>{props.children}</KeepBelow>
      </ListPlaceContext>
      {hasListTitle && (pages.isLoading || pages.rows.length > 0) && (
        <KivText type={TEXT_TYPE.HEADING_4} accessibilityRole="header" style={styles.title}>
          {t('common.suggestions')}
        </KivText>
      )}
      <KivList
        ref={listRef}
        pages={pages}
        renderItem={({ item }) => renderUser(item)}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        onEndReachedThreshold={0.2}
        style={styles.list}
        contentContainerStyle={styles.rows}
        ListEmptyComponent={
          whyEmpty === undefined ? (
            <EmptyState
              image={Images.empty_data}
              imageStyle={styles.nobody}
              text={t('profile.follow.empty.follower.data.description')}
              style={styles.empty}
            />
          ) : (
            <EmptyState type={whyEmpty} style={styles.empty} />
          )
        }
      />
    </View>
  );
});
