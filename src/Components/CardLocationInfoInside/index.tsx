/*
 * Draws a stored place as a `PictureCard`. `useStoredCard` supplies the record, the entering
 * animation and the press handler; added here are the price line and the fixed shape.
 */
import type { ReactNode } from 'react';

import { useStoredCard, type StoredCardProps } from '@/Components/CardLocationLandscape';
import { PictureCard } from '@/Components/PictureCard';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { getPriceText } from '@/Utils/prices';

/**
 * About 0.79, so a card 230 wide is 290 high.
 */
const RATIO = 23 / 29;

/** A place as a tall picture with its name and price on it. */
export const CardLocationInfoInside = withMemo((props: StoredCardProps & { children?: ReactNode }) => {
  const { location, entering, open } = useStoredCard(props);
  return (
    <PictureCard
      item={location}
      line={t('location.detail.price', { price: getPriceText(location) })}
      aspectRatio={RATIO}
      entering={entering}
      style={props.containerStyle}
      onPress={open}
    >
      {props.children}
    </PictureCard>
  );
});
