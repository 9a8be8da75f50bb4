/*
 * Mounts the menu of a post together with the deletion question and the report form it leads to.
 * These are siblings of the menu and not children, so they can open after it has closed. The menu
 * calls open on the one or the other, and only the approval of the question sends the deletion.
 */
import { QuestionModal } from '@/Components/QuestionModal';
import { useModalReport } from '@/Components/ModalReport/useModalReport';
import { useOpening } from '@/Components/modalKit/useOpening';
import { REPORT_TYPE } from '@/Config/reports';
import { useAppDispatch } from '@/HOOK/useAppStore';
import { t } from '@/Locales';
import { goBack } from '@/Navigation/service';
import { PostActions } from '@/State/Post';
import { Colors, Images } from '@/Themes';

import { ModalMore } from './ModalMore';
import type { ModalMoreProps } from './ModalMore/types';

type Props = Omit<ModalMoreProps, 'onDelete' | 'onReport'>;

/** The menu of a post, and the question and the form that it leads to: one after the other. */
export default function PostMenu(props: Props) {
  const { id: postId, postType } = props.dataPost;
  const dispatch = useAppDispatch();
  // isNeeded decides whether the question is mounted and isVisible whether it shows, so closing it
  // need not unmount it.
  const deletion = useOpening();
  const { renderModalReport, modalReportHandler } = useModalReport({
    reportType: REPORT_TYPE.REPORT_POST,
    targetId: postId,
    title: 'modal.report.post.title',
    description: 'modal.report.post.description',
  });

  const deletePost = () => {
    // Only dispatched, not awaited: the question closes and the screen is left before the service
    // has answered.
    dispatch(PostActions.deletePostRequest({ postId, postType }));
    deletion.close();
    // The prop is a flag that says whether to leave; the function of the same name comes from the
    // navigation service.
    if (props.goBack) goBack();
  };

  return (
    <>
      <ModalMore {...props} onDelete={deletion.open} onReport={modalReportHandler.ON_OPEN_MODAL} />
      {deletion.isNeeded && (
        <QuestionModal
          visible={deletion.isVisible}
          questionText={t('common.delete.post')}
          sourceImage={Images.pita_question}
          approveBtnText={t('common.delete')}
          colorApproveBtn={Colors.sunsetOrange}
          onReject={deletion.close}
          onApprove={deletePost}
        />
      )}
      {renderModalReport()}
    </>
  );
}
