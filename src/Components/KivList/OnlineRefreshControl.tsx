/*
 * Wraps the refresh control so that its colour and its callback depend on the connection.
 */
import type { ComponentProps } from 'react';

import { KivRefreshControl } from '@/Components/KivRefreshControl';
import { Colors } from '@/Themes';
import { useHasInternet } from '@/HOOK/useHasInternet';

type Props = ComponentProps<typeof KivRefreshControl> & { isHidden: boolean };

/** Neither shows nor does anything while the internet cannot be reached. */
export function OnlineRefreshControl({ isHidden, onRefresh, color, ...rest }: Props) {
  // Only a definite `false` counts as offline, so a state that is not known yet leaves the pull
  // working.
  const isOffline = useHasInternet() === false;
  return (
    <KivRefreshControl
      {...rest}
      color={isHidden || isOffline ? Colors.transparent : color}
      onRefresh={isOffline ? undefined : onRefresh}
    />
  );
}
