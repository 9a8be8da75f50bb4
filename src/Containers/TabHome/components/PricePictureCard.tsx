import { useState, type ComponentProps } from 'react';
import { FadeInDown } from 'react-native-reanimated';

import { PictureCard } from '@/Components/PictureCard';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { getEnteringDelay } from '@/Utils/enteringDelay';
import { getPriceText } from '@/Utils/prices';

const RATIO = 0.8;

type Props = Pick<ComponentProps<typeof PictureCard>, 'onPress'> & {
  /** Missing while its record is. */
  item?: ComponentProps<typeof PictureCard>['item'] &
    Omit<Parameters<typeof getPriceText>[0], 'measurementId'>;
  /** Its position in the page that brought it. */
  indexAnimation?: number;
};

/** A tall picture of something with a price. */
export const PricePictureCard = withMemo(({ item = {}, indexAnimation, onPress }: Props) => {
  const [entering] = useState(() => FadeInDown.delay(getEnteringDelay(indexAnimation)));
  return (
    <PictureCard
      item={item}
      line={getPriceText(item)}
      aspectRatio={RATIO}
      entering={entering}
      onPress={onPress}
    />
  );
});
