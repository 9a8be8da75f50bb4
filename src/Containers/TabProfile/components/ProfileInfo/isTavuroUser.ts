import { REMOTE_CONFIG_KEY } from '@/Config/remoteConfigKeys';
import { remoteConfig } from '@/Device/remoteConfig';

/** Whether the profile is one of the product's own: nobody writes to it, reports or blocks it. */
export const isTavuroUser = (userId: number) =>
  remoteConfig.text(REMOTE_CONFIG_KEY.TAVURO_USER_IDS).split(',').map(Number).includes(userId);
