import { View } from 'react-native';

import { EmptyState } from '@/Components/EmptyState';
import { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import { Header } from '@/Components/Header';
import { KivButton } from '@/Components/KivButton';
import { KivFlashList } from '@/Components/KivFlashList';
import { KivIcon } from '@/Components/KivIcon';
import { KivInputSearch } from '@/Components/KivInputSearch';
import { TouchableScale } from '@/Components/TouchableScale';
import { RECENT_SEARCH_TYPE } from '@/Config/recentSearches';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Size } from '@/Themes';

import type { Props } from '.';
import { useDeleteConversation } from '../components/useDeleteConversation';
import { ConversationItem } from './components/ConversationItem';
import { useTabMessageLogic } from './TabMessage.logic';
import { useStyles } from './TabMessage.styles';

/** All conversations, the one with the service first, then the latest. */
export const TabMessage = withMemo((props: Props) => {
  const { styles } = useStyles();
  const { keyword, pages, handlers, inputSearchRef } = useTabMessageLogic(props);
  const { renderDeleteConversation, ON_DELETE_CONVERSATION_PRESS } = useDeleteConversation();

  return (
    <View style={styles.screen}>
      <Header
        title="Parlo"
        showGoBack={false}
        RightComponent={
          <TouchableScale
            minScale={0.7}
            style={styles.newMessage}
            accessibilityLabel={t('common.new.message')}
            onPress={handlers.ON_NAVIGATE_TO_NEW_PAIR_MESSAGE}
          >
            <KivIcon name="post" size={Size.font20} />
          </TouchableScale>
        }
      />
      <KivInputSearch
        ref={inputSearchRef}
        placeholder={t('common.enter.keyword')}
        returnKeyType="send"
        autoComplete="off"
        recentSearchType={RECENT_SEARCH_TYPE.SEARCH_CONVERSATION}
        onChangeText={handlers.ON_CHANGE_KEYWORD}
        containerStyle={styles.field}
      />
      <KivFlashList
        pages={pages}
        renderItem={({ item }) => (
          <ConversationItem conversation={item} onPressDeleteOption={ON_DELETE_CONVERSATION_PRESS} />
        )}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        style={styles.list}
        contentContainerStyle={styles.rows}
        ListEmptyComponent={
          keyword ? (
            <EmptyState type={EMPTY_STATE_TYPE.NOT_FOUND} />
          ) : (
            <EmptyState
              type={EMPTY_STATE_TYPE.DATA_EMPTY}
              text={t('common.there.are.no.messages.yet')}
              style={styles.empty}
            >
              <KivButton type={BUTTON_TYPE.OUTLINE_SMALL} onPress={handlers.ON_NAVIGATE_TO_NEW_PAIR_MESSAGE}>
                {t('common.new.message')}
              </KivButton>
            </EmptyState>
          )
        }
      />
      {renderDeleteConversation()}
    </View>
  );
});
