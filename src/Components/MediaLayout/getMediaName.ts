import { RESOURCE_TYPE } from '@/Config/posts';
import { t } from '@/Locales';

import type { LayoutMedia } from './types';

/** What screen readers call a photo or video without a text. */
export const getMediaName = ({ resourceType }: LayoutMedia, index: number) =>
  `${t(resourceType === RESOURCE_TYPE.VIDEO ? 'common.video' : 'common.picture')} ${index + 1}`;
