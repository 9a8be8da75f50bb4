import { EmptyState } from '@/Components/EmptyState';
import { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import { FollowItem } from '@/Components/FollowItem';
import { KivList } from '@/Components/KivList';
import { RecordGone } from '@/Components/RecordGone';
import type { EMOTICON_TYPE } from '@/Config/emoticons';
import type { Pages } from '@/HOOK/usePages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Device, KivStyleSheet } from '@/Themes';

/** Whoever has left has no id any more. */
type Person = { id?: number; emoticonType?: EMOTICON_TYPE };

const styles = KivStyleSheet.create({ list: { flex: 1 }, empty: { marginTop: 24 } });

/** Those who have to do with a post, in its sheets. */
export const PeopleList = withMemo(({ pages }: { pages: Pages<Person> }) => {
  if (pages.isGone) return <RecordGone />;
  return (
    <KivList
      pages={pages}
      renderItem={({ item: { id, emoticonType } }) =>
        id ? <FollowItem userId={id} emoticonType={emoticonType} /> : null
      }
      onRefresh={undefined}
      bounces
      showsVerticalScrollIndicator={false}
      onEndReachedThreshold={0.2}
      style={styles.list}
      contentContainerStyle={{ flexGrow: 1, paddingBottom: Device.BOTTOM_BAR_HEIGHT }}
      ListEmptyComponent={<EmptyState type={EMPTY_STATE_TYPE.DATA_EMPTY} style={styles.empty} />}
    />
  );
});
