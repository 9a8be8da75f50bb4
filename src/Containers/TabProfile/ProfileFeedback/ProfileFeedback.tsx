import { View } from 'react-native';

import { Header } from '@/Components/Header';
import { KeyboardRoom } from '@/Components/KeyboardRoom';
import { KivList } from '@/Components/KivList';
import { KivText } from '@/Components/KivText';
import { MediaSelectedList } from '@/Components/MediaSelectedList';
import { usePages } from '@/HOOK/usePages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { MediaItem } from '@/Utils/mediaItem';

import type { Props } from '.';
import { SenderRow } from '../components/SenderRow';
import { ListHeader } from './ListHeader';
import { useStyles } from './ProfileFeedback.styles';

/** The user writes to the team, and reads what they have written and what was answered. */
export const ProfileFeedback = withMemo((props: Props) => {
  const { styles } = useStyles();
  const { feedbackList, total, currentUser, avatar = null, getFeedback } = props;
  const pages = usePages({
    rows: feedbackList,
    hasMore: feedbackList.length < total,
    ask: ({ offset, callback }) => getFeedback({ offset, callback }),
  });
  return (
    <View style={styles.screen}>
      <Header title={t('common.feedback')} />
      <KivList
        pages={pages}
        onRefresh={undefined}
        bounces
        ListHeaderComponent={<ListHeader name={currentUser?.name} avatar={avatar} />}
        // The form stands above: there is nothing to say of an empty list.
        ListEmptyComponent={<View />}
        renderItem={({ item }) => (
          <View style={styles.item}>
            <SenderRow name={currentUser?.name ?? ''} avatar={avatar} date={item.createdAt} />
            <KivText>{item.content}</KivText>
            <MediaSelectedList medias={item.mediaContents as MediaItem[]} />
            {!!item.reason && (
              <View style={styles.answer}>
                <SenderRow name={t('common.tavuro.support')} date={null} />
                <KivText>{item.reason}</KivText>
              </View>
            )}
          </View>
        )}
        keyboardShouldPersistTaps="handled"
        ListFooterComponent={KeyboardRoom}
        contentContainerStyle={styles.rows}
      />
    </View>
  );
});
