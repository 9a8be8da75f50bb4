/*
 * Draws the contributions of one kind as a masonry list under a summary of the totals. The type
 * picks the component for an entry, and the logic hook supplies the pages, the menu and the
 * entries that are being deleted. The item components report a press on their menu through onMore,
 * which opens the modals rendered at the end of the screen.
 */
import { View } from 'react-native';

import { EmptyState } from '@/Components/EmptyState';
import { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import { Header } from '@/Components/Header';
import { KivMasonry } from '@/Components/KivMasonry';
import { CONTRIBUTE_TYPE } from '@/Config/community';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { ContributeEntries } from '@/State/Contribute';
import { Images } from '@/Themes';

import type { Props } from '.';
import { Goods, LocationItem, PostItem, Summary } from './components';
import { useContributeByTypeLogic } from './ContributeByType.logic';
import { useStyles } from './ContributeByType.styles';
import { getSelectionKey, SELECTED_DATA_TYPE } from './selection';

type Entry = ContributeEntries[CONTRIBUTE_TYPE];

/** What the user has contributed of one kind. */
export const ContributeByType = withMemo((props: Props) => {
  const { label, type, total, totalAccept, totalNotAccepted } = props;
  const { styles } = useStyles();
  const { pages, deleting, handlers, renderModals } = useContributeByTypeLogic(props);

  // Posts and goods have components of their own; the other types are places and share
  // LocationItem, which is told the type. The cast to goods is needed because checking type does
  // not narrow entry.
  const draw = (entry: Entry) => {
    const onMore = handlers.ON_OPEN_MODAL_ACTION_SHEET;
    if (type === CONTRIBUTE_TYPE.POST) return <PostItem item={entry} onMore={onMore} />;
    if (type === CONTRIBUTE_TYPE.GOODS)
      return <Goods item={entry as ContributeEntries['GOODS']} onMore={onMore} />;
    return <LocationItem item={entry} type={type} onMore={onMore} />;
  };
  // Undefined for the place types, which then fall back to LOCATION below. The cast only satisfies
  // the type checker.
  const kind = { POST: SELECTED_DATA_TYPE.POST, GOODS: SELECTED_DATA_TYPE.GOODS }[type as 'POST' | 'GOODS'];
  // Rebuilds the key that ON_DELETE stored, so the data type must be the same in both. Only the id
  // is passed in: a key that came to depend on other fields of the entry would no longer match.
  const checkIsLeaving = ({ id }: Entry) =>
    deleting.includes(
      getSelectionKey({
        selectedDataType: kind ?? SELECTED_DATA_TYPE.LOCATION,
        selectedData: { id } as never,
      }),
    );
  // Posts fill the full width in one column, while goods and places stand in two. The title stays
  // unset when no label was passed.
  return (
    <View style={styles.screen}>
      <Header title={label && t(label)} />
      <KivMasonry
        pages={pages}
        numColumns={type === CONTRIBUTE_TYPE.POST ? 1 : 2}
        renderItem={({ item }) => {
          // An entry that is being deleted is dimmed and takes no touches, so its menu cannot be
          // opened a second time while the request runs.
          const isLeaving = checkIsLeaving(item);
          return (
            <View
              style={[styles.item, isLeaving && styles.leaving]}
              pointerEvents={isLeaving ? 'none' : undefined}
            >
              {draw(item)}
            </View>
          );
        }}
        style={styles.columns}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <Summary type={type} total={total} totalAccept={totalAccept} totalNotAccepted={totalNotAccepted} />
        }
        ListEmptyComponent={
          <EmptyState
            type={EMPTY_STATE_TYPE.DATA_EMPTY}
            image={Images.goSpeaker}
            imageStyle={styles.speaker}
            text={t('contribute.empty.state')}
          />
        }
      />
      {renderModals()}
    </View>
  );
});
