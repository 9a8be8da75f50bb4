import { customFetch } from './rest';

const ADDRESS_PATTERN = /\d{1,3}(?:\.\d{1,3}){3}/;
const KEEP_TIME = 10 * 60 * 1000;

class EnhancedNetworkInfo {
  IPv4 = '';
  lastUpdate = Date.now();
  /** Public pages that show their visitor's address. None is asked unless the build names some. */
  sourceWebs: string[] = [];

  /** The device's public address; empty when no page tells it. */
  async getIPV4Address() {
    if (this.IPv4 && Date.now() - this.lastUpdate < KEEP_TIME) return this.IPv4;
    for (const page of shuffle(this.sourceWebs)) {
      const address = await readAddress(page);
      if (address) {
        this.IPv4 = address;
        this.lastUpdate = Date.now();
        return address;
      }
    }
    return '';
  }
}

const readAddress = async (page: string) => {
  try {
    const response = await customFetch(page);
    return (await response.text()).match(ADDRESS_PATTERN)?.[0];
  } catch {
    return undefined;
  }
};

const shuffle = (pages: string[]) =>
  pages
    .map((page) => ({ page, rank: Math.random() }))
    .sort((a, b) => a.rank - b.rank)
    .map(({ page }) => page);

export const networkInfo = new EnhancedNetworkInfo();
