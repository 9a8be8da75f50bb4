import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { ContentNotAvailable } from '@/Components/ContentNotAvailable';
import { Header } from '@/Components/Header';
import { Loading } from '@/Components/Loading';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { ScreenOf } from '@/Navigation/service';
import { PostActions, PostSelectors } from '@/State/Post';

import Content from './Content';
import { useStyles } from './CreatePost.styles';
import type { CreatePostParams } from './types';

const noParams: CreatePostParams = {};

/** Waits for the post that is to be changed: without it the form would empty the post. */
export const CreatePost = withMemo(({ route }: ScreenOf<'CREATE_POST'>) => {
  const params = route.params ?? noParams;
  const { postIdEdit } = params;
  const { styles } = useStyles();
  const dispatch = useAppDispatch();
  const stored = useAppSelector(PostSelectors.selectPostById(postIdEdit));
  const isLoading = useAppSelector(PostSelectors.selectLoadingPost);
  // It may go while the user is writing: what was written stays.
  const [post, setPost] = useState(stored);
  if (!post && stored) setPost(stored);

  const isMissing = !!postIdEdit && !post;
  useEffect(() => {
    if (isMissing && postIdEdit) dispatch(PostActions.getPostById(postIdEdit));
  }, [isMissing, postIdEdit, dispatch]);

  if (!isMissing) return <Content params={params} dataEdit={post} />;
  return (
    <View style={styles.screen}>
      <Header title={t('edit.post')} />
      {isLoading ? <Loading isLoading /> : <ContentNotAvailable />}
    </View>
  );
});
