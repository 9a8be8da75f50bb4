import { pageReader } from '@/Device/pageReader';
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

export const readPreview = async (url: string): Promise<LinkPreview> => {
  const isGifLink = url.includes('.gif');
  const [page, faviconURL] = isGifLink
    ? [undefined, undefined]
    : await Promise.all([pageReader.preview(getDecodeURI(url)), getFaviconURL(url)]);
  if (page === null) throw new Error('The page could not be read');
  const imageURL = isGifLink ? url : (page?.image?.url ?? faviconURL);
  return {
    ...page,
    isGifLink,
    faviconURL,
    imageURL,
    aspectRatio: await getAspectRatio(imageURL),
    title: (page?.title || page?.description || url || '').trim(),
  };
};
