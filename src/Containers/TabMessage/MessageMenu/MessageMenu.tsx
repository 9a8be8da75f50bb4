import { Fragment } from 'react';
import { Pressable, ScrollView, View } from 'react-native';

import { useMeantPress } from '@/HOOK/useMeantPress';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

import type { Props } from '.';
import { ListMenuItem } from './components/ListMenuItem';
import { MenuHead } from './components/MenuHead';
import { useMessageMenuLogic } from './MessageMenu.logic';
import { useStyles } from './MessageMenu.styles';

/** What can be done with a conversation, as a panel over it. */
export const MessageMenu = withMemo((props: Props) => {
  const { styles } = useStyles();
  const { conversation, targetUser } = props;
  const { optionsConfig, handlers, modals } = useMessageMenuLogic(props);
  const pressBeside = useMeantPress(handlers.ON_CLOSE);
  return (
    <View style={styles.screen}>
      <Pressable
        style={styles.beside}
        accessibilityRole="button"
        accessibilityLabel={t('common.close')}
        onPress={pressBeside}
      />
      <View style={styles.panel} role="dialog" aria-modal>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <MenuHead conversation={conversation} targetUser={targetUser} handlers={handlers} />
          <ListMenuItem
            optionsConfig={optionsConfig}
            notifyStatus={!conversation?.receiveNotification}
            onChangeNotifyStatus={handlers.ON_CHANGE_NOTIFY_STATUS}
          />
        </ScrollView>
      </View>
      {modals.map((renderModal, index) => (
        // oxlint-disable-next-line react/no-array-index-key -- each dialog has its place
        <Fragment key={index}>{renderModal()}</Fragment>
      ))}
    </View>
  );
});
