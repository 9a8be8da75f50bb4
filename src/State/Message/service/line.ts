import { network } from '@/Device/network';

let isLost = false;
let stop: (() => void) | undefined;

/** Whether the phone itself says that there is no network. A broken line tells the socket only after a while. */
export const isOffline = () => isLost;

export const watchLine = (whenBack: () => void) => {
  stop ??= network.onChange(({ isConnected }) => {
    const isBack = isLost && isConnected;
    isLost = !isConnected;
    if (isBack) whenBack();
  });
};

export const leaveLine = () => {
  stop?.();
  stop = undefined;
  isLost = false;
};
