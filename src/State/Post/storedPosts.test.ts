import { combineReducers, configureStore, Tuple } from '@reduxjs/toolkit';
import { persistStore } from 'redux-persist';

import { storage } from '@/Device/storage';
import { Images } from '@/Themes/images';

import { CommunityActions, CommunityReducer } from '../Community';
import { until } from '../until';
import { PostActions, PostReducer } from '.';
import { formatPostList } from './postLists';
import { serverPost } from './testPost';

jest.mock('@/Device/storage', () => {
  const values = new Map<string, string>();
  return {
    storage: {
      getItem: async (key: string) => values.get(key) ?? null,
      setItem: async (key: string, text: string) => void values.set(key, text),
      removeItem: async (key: string) => void values.delete(key),
    },
  };
});

const launch = async () => {
  const reducer = combineReducers({ post: PostReducer, community: CommunityReducer });
  const store = configureStore({ reducer, middleware: () => new Tuple() });
  const persistor = persistStore(store);
  await until(() => persistor.getState().bootstrapped);
  return { store, persistor };
};

test('a long scroll stores the top of each feed, however old, and the newest posts for the next launch', async () => {
  const plan = { id: 1, tasks: [] };
  const posts = Array.from({ length: 150 }, (_, place) => serverPost(place + 1, { plan })).reverse();
  const { postJson, arrayId } = formatPostList(posts);
  const first = await launch();
  first.store.dispatch(PostActions.importDataPostJson({ data: postJson }));
  first.store.dispatch(CommunityActions.getExperiencePostListSuccess({ firstPage: true, data: arrayId }));
  const reviews = arrayId.slice(-20);
  first.store.dispatch(CommunityActions.getReviewPostListSuccess({ firstPage: true, data: reviews }));
  expect(Object.keys(first.store.getState().post.postJson)).toHaveLength(150);
  await first.persistor.flush();
  first.persistor.pause();

  // Another version of the app may know its pictures by other numbers.
  const stored = (await storage.getItem('persist:postPersist'))!;
  await storage.setItem('persist:postPersist', stored.replace(/(picture\\":)\d+/, '$1987654'));

  const { post, community } = (await launch()).store.getState();
  expect(Object.keys(post.postJson)).toHaveLength(60);
  expect(post.postJson[150]).toMatchObject({
    content: 'Post 150',
    plan: { picture: Images.task_image_default },
  });
  // Its card shows the beginning of the plan.
  expect(post.postJson[150]!.planData).toBeUndefined();
  const restored = [...community.experiencePostList, ...community.reviewPostList].map(({ id }) => id);
  expect(restored).toEqual([
    150, 149, 148, 147, 146, 145, 144, 143, 142, 141, 20, 19, 18, 17, 16, 15, 14, 13, 12, 11,
  ]);
  expect(restored.filter((id) => !post.postJson[id])).toEqual([]);
});
