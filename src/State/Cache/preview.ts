import { pageReader } from '@/Device/pageReader';
import { publicAddress } from '@/Device/pageReader/publicAddress';
import { picture } from '@/Device/picture';
import { getDecodeURI, getFaviconURL } from '@/Utils/links';

type Page = NonNullable<Awaited<ReturnType<typeof pageReader.preview>>>;

/** What a chat message shows of the page that it links to. */
export type LinkPreview = Partial<Page> & {
  isGifLink: boolean;
  faviconURL?: string;
  imageURL?: string;
  aspectRatio: number;
  title: string;
};

/** Width by height of a remote picture, or the fallback when it cannot be told. */
export const getAspectRatio = async (address?: string, fallback = 2) => {
  if (!address) return fallback;
  const size = await picture.size(address).catch(() => null);
  return size && size.width > 0 && size.height > 0 ? size.width / size.height : fallback;
};

const readPage = async (url: string) => {
  const [page, faviconURL] = await Promise.all([pageReader.preview(getDecodeURI(url)), getFaviconURL(url)]);
  if (!page) throw new Error('The page could not be read');
  return { page, faviconURL, picture: page.image?.url ?? faviconURL };
};

const GIF = /^https?:\/\/[^/?#]+\/[^?#]*\.gif(?:[?#]|$)/i;

export const readPreview = async (url: string): Promise<LinkPreview> => {
  // Checked before any request goes out, the one to the icon service included.
  if (!publicAddress(url)) throw new Error('Not a page for everybody');
  const isGifLink = GIF.test(url);
  const { page, faviconURL, picture } = isGifLink ? { picture: url } : await readPage(url);
  // Pictures load by themselves, and their addresses come from strangers like those of the pages.
  const imageURL = picture && publicAddress(picture) ? picture : undefined;
  return {
    ...page,
    isGifLink,
    faviconURL,
    imageURL,
    aspectRatio: await getAspectRatio(imageURL),
    title: (page?.title || page?.description || url || '').trim(),
  };
};
