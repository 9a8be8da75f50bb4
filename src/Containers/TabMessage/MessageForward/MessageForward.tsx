import { useState } from 'react';
import { View } from 'react-native';

import { TabPages } from '@/Components/TabPages';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { ScreenOf } from '@/Navigation/service';
import { Colors } from '@/Themes';

import { GroupConversations } from './components/GroupConversations';
import { Header } from './components/Header';
import { PairConversations } from './components/PairConversations';
import { PostCard } from './components/PostCard';
import { useForwarding } from './useForwarding';

const useStyles = getStylesHook({ screen: { flex: 1, overflow: 'hidden', backgroundColor: Colors.white } });

/** Either a message or a post. */
type Props = ScreenOf<'MESSAGE_FORWARD'>;

/** Sends a message or a post on into other conversations. */
export const MessageForward = withMemo(({ route: { params = {} } }: Props) => {
  const { styles } = useStyles();
  const [index, setIndex] = useState(0);
  const forwarding = useForwarding(params);
  const { post } = params;
  const routes = [
    { key: 'pair', title: t('common.individual') },
    { key: 'group', title: t('common.group') },
  ];
  return (
    <View style={styles.screen}>
      <Header title={t(post ? 'common.share.post' : 'common.forward')} />
      {post && <PostCard post={post} />}
      <TabPages
        lazy
        routes={routes}
        index={index}
        onChangeIndex={setIndex}
        renderScene={({ route }) =>
          route.key === 'pair' ? (
            <PairConversations {...forwarding} />
          ) : (
            <GroupConversations {...forwarding} />
          )
        }
      />
    </View>
  );
});
