/*
 * Draws the spinner in one colour on both platforms: iOS reads `tintColor`, Android `colors`.
 * `rest` is spread last, but its type leaves the three colour props out, so it cannot replace
 * them.
 */
import { RefreshControl } from '@/Device/refreshControl';
import type { RefreshControlProps } from '@/Device/refreshControl/types';
import { useColors } from '@/HOOK/useColors';

type Props = Omit<RefreshControlProps, 'tintColor' | 'colors' | 'progressBackgroundColor'> & {
  color?: string;
};

/** The app's pull to refresh, for a scroll view's `refreshControl`. */
export function KivRefreshControl({ color, ...rest }: Props) {
  const { azureRadiance, white } = useColors();
  const shown = color ?? azureRadiance;
  return <RefreshControl tintColor={shown} colors={[shown]} progressBackgroundColor={white} {...rest} />;
}
