import { CardSimple, type CardSimpleProps } from '@/Components/CardSimple';
import type { LIST_MORE_HOME_REGION_TYPE } from '@/Config/homeRegion';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';

import { selectCard } from '../regionKinds';

type Props = {
  id: number;
  typeCard: LIST_MORE_HOME_REGION_TYPE;
  /** Come before what the record holds. */
  cardSimpleProps?: CardSimpleProps;
};

/** An event, a store or a transport of a region. */
export const CardSimpleWrapper = withMemo(({ id, typeCard, cardSimpleProps }: Props) => {
  const record = useAppSelector(selectCard(typeCard, id));
  return <CardSimple {...record} id={id} {...cardSimpleProps} />;
});
