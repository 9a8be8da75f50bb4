import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { setLocale } from '@/Locales';
import { PostDraftActions, type PostDraft } from '@/State/PostDraft';
import { startStore } from '@/State/testStore';
import { setAppFlashHost } from '@/Utils/flashMessage';

import { useFoundDraft } from './usePostDraft';

test('a draft that has lost its pictures says so', () => {
  setLocale('en');
  const banners: unknown[] = [];
  setAppFlashHost(({ message }) => banners.push(message));
  const store = startStore({});
  const draft: PostDraft = {
    content: 'Huế',
    accessType: 'PUBLIC',
    medias: [],
    tagUser: [],
    hasLostMedias: true,
  };
  store.dispatch(PostDraftActions.keepDraft({ key: 'EXPERIENCE', draft }));
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(() => useFoundDraft({ postType: 'EXPERIENCE' }), { wrapper });
  expect(result.current?.content).toBe('Huế');
  expect(banners).toEqual(['The photos and videos of this draft are gone. Please pick them again.']);
});
