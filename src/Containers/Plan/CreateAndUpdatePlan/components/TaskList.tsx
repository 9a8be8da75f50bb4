import { createContext, use, useMemo, type RefObject } from 'react';
import type { FlatList, FlatListProps } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import ReorderableList from 'react-native-reorderable-list';

import { KeyboardRoom } from '@/Components/KeyboardRoom';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { ListPlaceContext, useListPlace } from '@/HOOK/useListPlace';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { LocationAddedList } from '@/State/CreatePlan';

import type { PlanHandlers } from '../CreateAndUpdatePlan.logic';
import { useStyles } from '../CreateAndUpdatePlan.styles';
import type { PlanForm } from '../values';
import { Item } from './Item';
import { ListHeader } from './ListHeader';

type Row = LocationAddedList[number];
type OnScrollFailed = NonNullable<FlatListProps<Row>['onScrollToIndexFailed']>;
type Props = {
  listRef: RefObject<FlatList<Row> | null>;
  rows: LocationAddedList;
  /** How often a place was dropped. */
  drops: number;
  startDate: string;
  handlers: PlanHandlers;
};

/** The form, for the head of the list: a key that is pressed there must not draw hundreds of rows anew. */
export const PlanFormContext = createContext<PlanForm | undefined>(undefined);

const Head = ({ handlers }: Pick<Props, 'handlers'>) => {
  const form = use(PlanFormContext);
  return (
    form && <ListHeader form={form} handlers={handlers} locationAddedList={form.values.locationAddedList} />
  );
};

const getKey = (row: Row, index: number) => row.listId ?? String(index);

/** The days and their places, which can be dragged into order. */
export const TaskList = withMemo(({ listRef, rows, drops, startDate, handlers }: Props) => {
  const { styles } = useStyles();
  // A new list after each drop: the moved rows must be drawn anew, also where nothing has changed.
  // oxlint-disable-next-line react/exhaustive-deps
  const data = useMemo(() => [...rows], [rows, drops]);
  const isLifted = useSharedValue(false);
  const panGesture = useMemo(
    () =>
      Gesture.Pan()
        .onTouchesDown(() => isLifted.set(false))
        .onTouchesUp(() => isLifted.set(true))
        .onTouchesCancelled(() => isLifted.set(true)),
    [isLifted],
  );
  const { place, listRef: assignList } = useListPlace(listRef);
  const count = useDataToRef(rows.length);

  /** A row that isn't drawn yet, such as a day that has just been added, is looked for until it is. */
  const comeNear: OnScrollFailed = ({ index, averageItemLength }) => {
    listRef.current?.scrollToOffset({ offset: index * averageItemLength, animated: false });
    requestAnimationFrame(() => {
      if (index < count.current) listRef.current?.scrollToIndex({ index, viewPosition: 0.3 });
    });
  };
  return (
    <ListPlaceContext value={place}>
      <ReorderableList
        ref={assignList}
        data={data}
        keyExtractor={getKey}
        renderItem={({ item }) => (
          <Item
            item={item}
            startDate={startDate}
            isLifted={isLifted}
            onDelete={handlers.ON_DELETE_TASK}
            onPressNote={handlers.ON_OPEN_MODAL_NOTE}
            onPressHour={handlers.ON_OPEN_MODAL_HOUR}
          />
        )}
        windowSize={7}
        panGesture={panGesture}
        onReorder={handlers.ON_DRAG_END}
        onScrollToIndexFailed={comeNear}
        ListHeaderComponent={<Head handlers={handlers} />}
        ListFooterComponent={<KeyboardRoom />}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      />
    </ListPlaceContext>
  );
});
