import { CardLocation, type PlaceRecord } from '@/Components/CardLocation';
import { BlockedLine, LockCover } from '@/Components/LockCover';
import { PlaceMarks } from '@/Components/PlaceMarks';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { LocationListEntry } from '@/State/Location';
import { LocationStoreSelectors } from '@/State/LocationStore';
import { KivStyleSheet } from '@/Themes';

type Props = { entry: LocationListEntry; onPress: (place: PlaceRecord) => void };

const styles = KivStyleSheet.create({ card: { marginHorizontal: 6, marginBottom: 16 } });

/** A place that can be chosen, unless it is blocked. */
export const ChooseLocationItem = withMemo(({ entry, onPress }: Props) => {
  const place = useAppSelector(LocationStoreSelectors.selectLocationFromStore(entry));
  const isBlocked = !!place.blocked;
  return (
    <CardLocation
      item={place}
      disabled={isBlocked}
      indexAnimation={entry.indexAnimation}
      OverlayImageComponent={isBlocked ? LockCover : undefined}
      containerStyle={styles.card}
      onPress={onPress}
    >
      <PlaceMarks place={{ ...place, ...entry }} />
      {isBlocked && <BlockedLine />}
    </CardLocation>
  );
});
