import { SetContextLink } from '@apollo/client/link/context';

import { Config } from '@/Config';
import { getVersionTavuro } from '@/Utils/deviceInfo';
import { getFormatToken } from '@/Utils/tokens';

/** Signs each request. A guest's request carries the header too, empty. */
export const headerLink = new SetContextLink(async ({ headers }) => ({
  headers: {
    ...headers,
    authorization: getFormatToken(),
    'tv-x-header': Config.CLIENT_KEY,
    'tv-version': await getVersionTavuro(),
  },
}));
