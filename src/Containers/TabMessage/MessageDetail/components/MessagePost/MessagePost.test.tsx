import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { setLocale } from '@/Locales';
import { PostActions } from '@/State/Post';
import { serverPost } from '@/State/Post/testPost';
import { later, settle, startStore } from '@/State/testStore';

import { LeftInfo } from '@/Containers/TabMessage/components/LeftInfo';
import type { MessageRecord } from '@/State/Message';
import { MessagePost } from '.';

const isHidden = () => !!screen.queryByText('This content is unavailable');
const closedPlan = { postType: 'SHARE_PLAN', plan: { id: 1, name: 'Secret', accessType: 'PRIVATE' } };

test.each([
  ['is gone', null, true],
  ['shows a private plan', serverPost(7, closedPlan), true],
  ['is open to all', serverPost(7, { rawContent: 'Hi  @[An](userId:5)' }), false],
])('a post that %s: its frame is there at once, and it is asked for once', async (_name, post, hidden) => {
  setLocale('en');
  const answer = later<unknown>();
  const getPost = jest.fn(() => answer.promise);
  render(
    <Provider store={startStore({ getPost })}>
      <MessagePost postId={7} />
    </Provider>,
  );
  expect([isHidden(), !!screen.queryByText('Tavuro')]).toEqual([false, true]);
  await act(async () => {
    answer.resolve(post);
    await settle();
  });
  expect([isHidden(), !!screen.queryByText('Hi An'), !!screen.queryByText('Secret')]).toEqual([
    hidden,
    !hidden,
    false,
  ]);
  expect(getPost).toHaveBeenCalledTimes(1);
});

test('a post that is held shows at once, and goes when it is no longer for the viewer', async () => {
  setLocale('en');
  const answer = later<unknown>();
  const store = startStore({ getPost: () => answer.promise });
  store.dispatch(PostActions.importItemPostJson({ data: serverPost(7, { rawContent: 'Secret' }) as never }));
  render(
    <Provider store={store}>
      <MessagePost postId={7} />
    </Provider>,
  );
  expect(!!screen.queryByText('Secret')).toBe(true);
  await act(async () => {
    answer.resolve(null);
    await settle();
  });
  expect([isHidden(), !!screen.queryByText('Secret')]).toEqual([true, false]);
});

test('the picture beside the quote of a post goes too', async () => {
  const answer = later<unknown>();
  const store = startStore({ getPost: () => answer.promise });
  const mediaContents = [{ id: 1, resourceType: 'IMAGE', urlBackground: 'https://test/secret.jpg' }];
  store.dispatch(PostActions.importItemPostJson({ data: serverPost(7, { mediaContents }) as never }));
  const quoted = { messageType: 'SHARE_POST_MESSAGE', postId: 7 } as MessageRecord;
  render(
    <Provider store={store}>
      <LeftInfo message={quoted} />
    </Provider>,
  );
  const shown = () => JSON.stringify(screen.toJSON());
  expect(shown()).toContain('secret.jpg');
  await act(async () => {
    answer.resolve(null);
    await settle();
  });
  expect(shown()).not.toContain('secret.jpg');
});
