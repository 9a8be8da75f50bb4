import { ScrollView, View } from 'react-native';

import { AvatarUser } from '@/Components/AvatarUser';
import { CreateSharePlan } from '@/Components/CreateSharePlan';
import { InputContent } from '@/Components/InputContent';
import { KeyboardSpace } from '@/Components/Modal/KeyboardSpace';
import { BodyPostShare } from '@/Components/PostDetailItem/components';
import { QuestionModal } from '@/Components/QuestionModal';
import { Suggestion } from '@/Components/Suggestion';
import { POST_TYPE } from '@/Config/posts';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Images } from '@/Themes';

import type { Props } from './Content';
import { FormHeader, MediaView, TabBar, TagLocation, TagUser, Toggle } from './components';
import { useCreatePostLogic } from './CreatePost.logic';
import { useStyles } from './CreatePost.styles';

/** Writes a post of any kind, or changes one. */
export const CreatePostContent = withMemo((props: Props) => {
  const { params, dataEdit, currentUser, avatar, backgroundDefault } = props;
  const { postType, rattingPoints = 0 } = params;
  const { styles } = useStyles();
  const logic = useCreatePostLogic(props);
  const { draft, handlers, cursor, submission, isEdit, isShowOnlyInput } = logic;
  const { content, medias, location, background, tagUser } = draft;
  const newTitle = rattingPoints > 0 ? 'create.review' : 'create.post';

  return (
    <View style={styles.screen}>
      <FormHeader
        title={t(isEdit ? 'edit.post' : newTitle)}
        buttonText={t(isEdit ? 'common.finish' : 'create.post.post')}
        isSending={submission.isSending}
        onNext={submission.handlers.ON_NEXT}
      />
      <ScrollView {...cursor.pageProps} style={styles.page}>
        <AvatarUser
          name={currentUser?.name}
          urlAvatar={avatar}
          date={logic.date}
          containerStyle={styles.author}
          accessType={logic.isCreateAtProfile ? logic.accessType : undefined}
          onSubmitAccessType={handlers.ON_SUBMIT_ACCESS_TYPE}
        />
        {tagUser.length > 0 && <TagUser listUser={tagUser} />}
        {!!location && <TagLocation location={location} rattingPoint={rattingPoints} />}
        <InputContent
          {...cursor.textProps}
          value={content}
          onChangeText={handlers.ON_CHANGE_TEXT}
          backgroundSelect={background}
          onTextDefaultLayout={
            isShowOnlyInput || medias.length > 0 ? undefined : handlers.ON_TEXT_DEFAULT_LAYOUT
          }
        />
        {postType === POST_TYPE.SHARED && <BodyPostShare content="" sourcePost={dataEdit?.sourcePost} />}
        {postType === POST_TYPE.SHARE_PLAN && <CreateSharePlan dataPlan={logic.plan} />}
        {medias.length > 0 && (
          <MediaView medias={medias} onDelete={isShowOnlyInput ? undefined : handlers.ON_DELETE_MEDIA} />
        )}
        {medias.length === 0 && <View style={styles.spacer} />}
      </ScrollView>
      <View style={[styles.below, cursor.isKeyboardOpen && styles.onKeyboard]}>
        {medias.length === 0 && !isShowOnlyInput && (
          <Toggle
            item={backgroundDefault[0]}
            selectedUrl={background?.url}
            onPressItem={handlers.ON_CHOOSE_IMAGE_BACKGROUND}
            onChooseColor={handlers.ON_CHOOSE_COLOR}
          />
        )}
        <TabBar
          postType={postType}
          isShowOnlyInput={isShowOnlyInput}
          onImage={handlers.ON_SHOW_SELECT_MEDIA}
          onTagUser={handlers.ON_SELECT_TAG_USER}
          onTagLocation={handlers.ON_SELECT_TAG_LOCATION}
        />
      </View>
      <KeyboardSpace />
      {cursor.suggestion && <Suggestion {...cursor.suggestion} originalValue={content} />}
      {submission.question.isNeeded && (
        <QuestionModal
          visible={submission.question.isVisible}
          questionText={t('create.post.question.confirm')}
          sourceImage={Images.question}
          approveBtnText={t('common.yes')}
          rejectBtnText={t('common.no')}
          onApprove={submission.handlers.ON_SUBMIT_CONFIRM}
          onReject={submission.handlers.ON_REJECT_SHARE_TO_PROFILE}
          onCloseModal={submission.question.close}
        />
      )}
      {logic.renderLeaveQuestion()}
    </View>
  );
});
