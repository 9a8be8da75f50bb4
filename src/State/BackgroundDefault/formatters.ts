import type { backgroundDefault, ItemOf, ResultOf } from '@/Services/documents';
import { readRecord } from '@/Utils/json';
import { mapV2 } from '@/Utils/lists';

type ServerBackground = ItemOf<ResultOf<typeof backgroundDefault>['getBackgroundPostDefault']['data']>;

/** What may stand behind a text: a picture, and the colours of the text and its mentions on it. */
export type PostBackgroundRecord = Partial<
  Record<'url' | 'color' | 'colorMentionUser' | 'colorMentionLocation', string | null>
>;

export const formatBackgroundPost = (list?: ServerBackground[] | null): PostBackgroundRecord[] =>
  mapV2(list, ({ color, colorMentionUser, colorMentionLocation, backgroundPost }) => ({
    color,
    colorMentionUser,
    colorMentionLocation,
    ...readRecord<PostBackgroundRecord>(backgroundPost),
  }));
