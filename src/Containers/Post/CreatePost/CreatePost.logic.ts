import { useEffect, useState } from 'react';

import { useLeaveQuestion } from '@/Components/QuestionModal/useLeaveQuestion';
import { MAX_LINES_TEXT } from '@/Config/postLimits';
import { ACCESS_TYPE, SHOW_ON_MODE } from '@/Config/posts';
import { FORMAT_DATE_TO_SHOW_LONG } from '@/Constants/dateFormats';
import type { TextLine } from '@/Device/textLines/types';
import { useAppSelector } from '@/HOOK/useAppStore';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { usePickMedias } from '@/HOOK/usePickMedias';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { PostSelectors } from '@/State/Post';
import type { DraftBackground, DraftLocation, DraftUser, PostDraft } from '@/State/PostDraft';
import { formatDate } from '@/Utils/dates';
import type { MediaItem } from '@/Utils/mediaItem';

import type { Props } from './Content';
import { formatDataPost } from '@/Components/BackgroundDefault/formatDataPost';
import { checkShowLongInputText } from '@/Components/InputContent/metrics';
import { checkShowOnlyInput } from './requests';
import { useCursorInView } from './useCursorInView';
import { useFoundDraft, usePostDraft } from './usePostDraft';
import { useSubmission } from './useSubmission';

const getInitialDraft = ({ dataEdit, params }: Props): PostDraft => {
  const location = params.location ?? dataEdit?.location;
  const { backgroundPost } = dataEdit ?? {};
  return {
    content: dataEdit?.content ?? '',
    accessType: dataEdit ? undefined : ACCESS_TYPE.PUBLIC,
    medias: dataEdit?.mediaContents ?? [],
    tagUser: (dataEdit?.tagPost.user ?? []) as DraftUser[],
    location: location?.id ? (location as DraftLocation) : undefined,
    background: backgroundPost?.url ? backgroundPost : undefined,
  };
};

export const useCreatePostLogic = (props: Props) => {
  const { params, dataEdit, currentUser, backgroundDefault, getListBackgroundDefault } = props;
  const isEdit = !!params.postIdEdit;
  const found = useFoundDraft(params);
  const present = useAppSelector(PostSelectors.selectPostById(params.postIdEdit));
  const [initial] = useState(() => getInitialDraft(props));
  const [state, setState] = useMergingState(() => {
    const { content, medias, hasLostMedias: _hasLost, ...rest } = found ?? initial;
    return {
      ...rest,
      content,
      medias: params.medias?.length ? params.medias : medias,
      isTooLongForCard: checkShowLongInputText(content),
    };
  });
  const [day] = useState(() => dataEdit?.createdAt ?? new Date());
  const date = formatDate(day, FORMAT_DATE_TO_SHOW_LONG());

  useEffect(() => {
    getListBackgroundDefault();
  }, [getListBackgroundDefault]);

  const { isTooLongForCard, ...written } = state;
  const { content, medias } = written;
  const isShowOnlyInput = checkShowOnlyInput(params.postType);
  // The first one is chosen already, as soon as it is known.
  const background = written.background?.url ? written.background : formatDataPost(backgroundDefault[0]);
  const draft: PostDraft = { ...written, background, point: params.rattingPoints };
  const data = useDataToRef(draft);

  const isChanged = !!content || medias.length > 0 || content !== initial.content;
  const send = usePostDraft(params, found, isChanged ? draft : undefined);
  const { leave, renderLeaveQuestion } = useLeaveQuestion({
    isNeeded: isChanged,
    questionText: t(isEdit ? 'post.back.edit.post' : 'post.delete.post'),
    approveBtnText: t(isEdit ? 'common.discard.change' : 'common.cancel.post'),
  });
  const submission = useSubmission({
    draft,
    params,
    creatorId: currentUser?.id,
    formerLocation: initial.location,
    leave,
    send,
  });
  const cursor = useCursorInView(isShowOnlyInput || medias.length > 0 || isTooLongForCard);
  const pickMedias = usePickMedias({
    medias,
    onChange: (chosen) => setState({ medias: chosen }),
  });

  const handlers = useHandlers({
    ON_CHANGE_TEXT: (value: string) => setState({ content: value }),
    ON_CHOOSE_IMAGE_BACKGROUND: (chosen: DraftBackground) => setState({ background: chosen }),
    ON_CHOOSE_COLOR: (color: string) => setState({ background: { ...data.current.background, color } }),
    ON_SUBMIT_ACCESS_TYPE: (accessType: ACCESS_TYPE) => setState({ accessType }),
    ON_SELECT_TAG_USER: () =>
      push(ROUTE_NAME.TAG_USER, {
        listUserSelected: data.current.tagUser,
        onNext: (tagUser: DraftUser[]) => setState({ tagUser }),
      }),
    ON_SELECT_TAG_LOCATION: () =>
      push(ROUTE_NAME.TAG_LOCATION, {
        locationSelected: data.current.location ?? {},
        onSelect: (location: DraftLocation) => setState({ location: location.id ? location : undefined }),
      }),
    ON_DELETE_MEDIA: (index: number) =>
      setState((former) => ({ medias: former.medias.filter((_: MediaItem, at: number) => at !== index) })),
    ON_TEXT_DEFAULT_LAYOUT: ({ nativeEvent }: { nativeEvent: { lines: TextLine[] } }) =>
      setState({ isTooLongForCard: nativeEvent.lines.length > MAX_LINES_TEXT }),
  });

  return {
    draft,
    date,
    accessType: draft.accessType ?? present?.accessType,
    plan: params.dataPlan ?? dataEdit?.plan,
    isEdit,
    isCreateAtProfile: params.showOnMode === SHOW_ON_MODE.PROFILE,
    isShowOnlyInput,
    cursor,
    submission,
    renderLeaveQuestion,
    handlers: { ...handlers, ON_SHOW_SELECT_MEDIA: pickMedias },
  };
};
