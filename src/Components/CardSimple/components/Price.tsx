/*
 * Sets the labelled price in the same line style as the content text; whether there is a price to
 * show is decided by the caller.
 */
import { View } from 'react-native';

import type { getPriceText } from '@/Utils/prices';

import { useStyles } from '../styles';
import { LabelledPrice } from './LabelledPrice';

export type PriceProps = Pick<
  Parameters<typeof getPriceText>[0],
  'isFree' | 'minPrice' | 'maxPrice' | 'currencyId'
>;

export function Price(props: PriceProps) {
  const { styles } = useStyles();
  return (
    <View style={styles.line}>
      <LabelledPrice label="common.price.display" price={props} />
    </View>
  );
}
