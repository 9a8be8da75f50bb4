/*
 * Draws a screen for picking friends: a header with a finishing action, a search field, the users
 * picked so far and a paged list of friends. It keeps no selection itself. The logic hook supplies
 * the picked users, the pages and the handlers, so a tap on a row or a removal goes to a handler
 * and comes back as a new listSelected. The picked users and the marks in the list are both drawn
 * from that one array. The ref and the place from useListPlace belong together: one goes to the
 * friend list, the other to the context around the picked users.
 */
import { TouchableOpacity, View } from 'react-native';

import { AvatarUser } from '@/Components/AvatarUser';
import { EmptyState } from '@/Components/EmptyState';
import { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import { Header } from '@/Components/Header';
import { HeaderAction } from '@/Components/Header/HeaderAction';
import { KeepBelow } from '@/Components/KeepBelow';
import { KivInputSearch } from '@/Components/KivInputSearch';
import { KivList } from '@/Components/KivList';
import { KivText } from '@/Components/KivText';
import { RadioButton } from '@/Components/RadioButton';
import { ListPlaceContext, useListPlace } from '@/HOOK/useListPlace';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { TEXT_TYPE } from '@/Themes';

import type { Props } from '.';
import { SelectedUsers } from './SelectedUsers';
import { useTagUserLogic } from './TagUser.logic';
import { useStyles } from './TagUser.styles';

/** Lets the user choose the friends that were there too. */
export const TagUser = withMemo((props: Props) => {
  const { styles } = useStyles();
  const { listSelected, pages, handlers } = useTagUserLogic(props);
  const { place, listRef } = useListPlace();
  return (
    <View style={styles.container}>
      <Header
        title={t('common.tag.user')}
        RightComponent={<HeaderAction onPress={handlers.ON_NEXT}>{t('common.finish')}</HeaderAction>}
      />
      <KivInputSearch
        placeholder={t('common.enter.key')}
        onChangeText={handlers.ON_SEARCH}
        containerStyle={styles.field}
      />
      <ListPlaceContext value={place}>
        <KeepBelow>
          {listSelected.length > 0 && (
            <SelectedUsers users={listSelected} onRemove={handlers.ON_REMOVE_SELECTED} />
          )}
        </KeepBelow>
      </ListPlaceContext>
      <KivText type={TEXT_TYPE.HEADING_4} style={styles.title}>
        {t('common.friends')}
      </KivText>
      <KivList
        ref={listRef}
        pages={pages}
        extraData={listSelected}
        renderItem={({ item }) => {
          // Compared by id, so a row stays checked even when its user object is not the very one
          // that was picked. With ids 3 and 8 picked, row 8 is checked and row 5 is not. The
          // answer depends on listSelected, which is no part of the pages, so the list gets it as
          // extraData too; otherwise rows already drawn could keep an old mark.
          const isSelected = listSelected.some(({ id }) => id === item.id);
          return (
            <TouchableOpacity
              style={styles.row}
              accessibilityRole="checkbox"
              aria-checked={isSelected}
              accessibilityLabel={item.name ?? undefined}
              onPress={() => handlers.ON_PRESS_USER(item)}
            >
              <AvatarUser name={item.name} urlAvatar={item.avatar} containerStyle={styles.user} />
              <RadioButton selected={isSelected} />
            </TouchableOpacity>
          );
        }}
        onRefresh={undefined}
        bounces
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        style={styles.list}
        contentContainerStyle={styles.rows}
        ListEmptyComponent={<EmptyState type={EMPTY_STATE_TYPE.NOT_FOUND} style={styles.empty} />}
      />
    </View>
  );
});
