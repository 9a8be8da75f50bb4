import type { ComponentType, ReactElement } from 'react';

import type { Pages } from '@/HOOK/usePages';

export type ListPart = ReactElement | ComponentType | null;

export type PagesPartProps = {
  pages: Pages<object>;
  LoadingView?: ReactElement;
  /** What the list's owner wants in this place. */
  Part?: ListPart;
};
