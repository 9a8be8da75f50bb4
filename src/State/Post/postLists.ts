import { RESOURCE_TYPE } from '@/Config/posts';
import { mapV2 } from '@/Utils/lists';

import { makeGoneEntry } from '../keyedList';
import { formatPostById, type ServerPost } from './formatters';

const toPostJson = (posts: ServerPost[]) =>
  Object.fromEntries(posts.map((post) => [post.id, formatPostById(post)]));

export const formatPostList = (posts?: ServerPost[] | null) => ({
  postJson: toPostJson(mapV2(posts, (post) => post)),
  arrayId: mapV2(posts, ({ id, createdAt }, indexAnimation) => ({ id, indexAnimation, createdAt })),
});

type Group<Value extends string, Content> = Record<Value, Content | null>;

/** Months or countries, each shown by the one post that stands for it. */
const formatGroupCovers = <Value extends string>(
  groups: (Group<Value, ServerPost> & { title: string })[],
  value: Value,
) => {
  const shown = groups.filter((group) => group[value]);
  return {
    postJson: toPostJson(shown.map((group) => group[value]!)),
    arrayId: groups.map((group, indexAnimation) => {
      const id = group[value]?.id;
      const { title } = group;
      return id ? { id, postId: id, indexAnimation, title } : { ...makeGoneEntry(), postId: 0, title };
    }),
  };
};

/** Days or areas with all their posts. */
const formatGroups = <Value extends string>(
  groups: (Group<Value, ServerPost[]> & { title: string })[],
  value: Value,
) => ({
  postJson: toPostJson(groups.flatMap((group) => group[value] ?? [])),
  arrayId: groups.map((group) => ({
    title: group.title,
    listPost: mapV2(group[value], ({ id, createdAt, mediaContents }, indexAnimation) => ({
      id,
      indexAnimation,
      resourceType: mediaContents?.[0]?.resourceType ?? RESOURCE_TYPE.IMAGE,
      createdAt,
    })),
  })),
});

const titled = <Item extends object>(list: Item[] | null | undefined, title: (item: Item) => string) =>
  mapV2(list, (item) => ({ ...item, title: title(item) }));

type TimeGroup = { timeValue: string; valueMonth: ServerPost | null; valueDay: ServerPost[] | null };
const byTime = (list?: TimeGroup[] | null) => titled(list, ({ timeValue }) => timeValue);
export const formatListPostTimeProfile = (list?: TimeGroup[] | null) =>
  formatGroupCovers(byTime(list), 'valueMonth');
export const formatListPostTimeDetailProfile = (list?: TimeGroup[] | null) =>
  formatGroups(byTime(list), 'valueDay');

type AreaGroup = { key: string; valueCountry: ServerPost | null; valueAreaLevel1: ServerPost[] | null };
const byArea = (list?: AreaGroup[] | null) => titled(list, ({ key }) => key);
export const formatListPostLocationProfile = (list?: AreaGroup[] | null) =>
  formatGroupCovers(byArea(list), 'valueCountry');
export const formatListPostLocationDetailProfile = (list?: AreaGroup[] | null) =>
  formatGroups(byArea(list), 'valueAreaLevel1');
