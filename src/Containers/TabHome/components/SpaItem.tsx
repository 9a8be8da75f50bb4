/*
 * Joins a spa's id to its record in the store and draws it as a priced picture. The selector hook
 * stands among the props but runs on each render, as hooks must.
 */
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { LocationStoreSelectors } from '@/State/LocationStore';

import { PricePictureCard } from './PricePictureCard';

type Props = { data: { id: number; indexAnimation?: number } };

/** A spa as lists show it; a press opens it. */
export const SpaItem = withMemo(({ data: { id, indexAnimation } }: Props) => (
  <PricePictureCard
    item={useAppSelector(LocationStoreSelectors.selectSpa(id))}
    indexAnimation={indexAnimation}
    onPress={() => push(ROUTE_NAME.LOCATION_DETAIL, { data: { spaId: id } })}
  />
));
