/*
 * Lists the messages that hold links, one LinkItem for each, or an empty state. Paging comes from
 * useMediaPages, which asks for the next rows by the createdAt of the last one held.
 */
import { EmptyState } from '@/Components/EmptyState';
import { KivList } from '@/Components/KivList';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { MessageRecord } from '@/State/Message';
import { Images } from '@/Themes';

import { useStyles } from '../MessageMedia.styles';
import { LinkItem } from './LinkItem';
import { useMediaPages, type MediaPagesProps } from './useMediaPages';

/** The addresses that were sent in a conversation. */
export const LinkList = withMemo((props: MediaPagesProps<MessageRecord>) => {
  // The list and the empty state are styled as in MediaList; the content padding is the links'
  // own.
  const { styles } = useStyles();
  return (
    <KivList
      pages={useMediaPages(props)}
      renderItem={({ item }) => <LinkItem item={item} />}
      style={styles.list}
      contentContainerStyle={styles.links}
      ListEmptyComponent={
        <EmptyState image={Images.people_not_found} text={t('common.no.data')} style={styles.empty} />
      }
    />
  );
});
