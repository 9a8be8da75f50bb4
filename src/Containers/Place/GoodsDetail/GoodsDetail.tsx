import { View, type ScrollViewProps } from 'react-native';

import { GoodsInformation } from '@/Components/GoodsInformation';
import { Header } from '@/Components/Header';
import { KivList, type KivListRow } from '@/Components/KivList';
import { OwnerMenu } from '@/Components/OwnerMenu';
import { RecordPlace } from '@/Components/RecordPlace';
import { VerifyNotice } from '@/Components/VerifyNotice';
import { KeyboardScrollView } from '@/Device/keyboard';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { GoodsCommentRecord } from '@/State/Goods';

import type { Props } from '.';
import { CommentItem, YourComment } from './components';
import { useGoodsDetailLogic } from './GoodsDetail.logic';
import { useStyles } from './GoodsDetail.styles';

/** The list hands on what it wants of a scroll view, its ref too. */
const renderScroller = (props: ScrollViewProps) => <KeyboardScrollView extra={30} {...props} />;

/** What something costs in a province, and the prices that others have seen. */
export const GoodsDetail = withMemo((props: Props) => {
  const { styles } = useStyles();
  const { id, goods } = props;
  const { state, load, pages, handlers, refs, renderModals } = useGoodsDetailLogic(props);
  const { updatingId, deletingId } = state;

  if (!goods || load.isGone)
    return (
      <View style={styles.screen}>
        <Header title={t('home.price.of.item')} />
        <RecordPlace load={load} />
      </View>
    );
  return (
    <View style={styles.screen}>
      <Header
        title={t('home.price.of.item')}
        RightComponent={
          <OwnerMenu
            kind="GOODS"
            creatorId={goods.creatorId}
            onEdit={handlers.ON_EDIT_GOODS}
            onDelete={handlers.ON_DELETE_GOODS}
          />
        }
      />
      <KivList
        ref={refs.listRef}
        testID="prices"
        pages={pages}
        renderItem={({ item }: KivListRow<GoodsCommentRecord>) => (
          <CommentItem
            item={item}
            isMenuHidden={updatingId !== null}
            isDeleting={deletingId === item.id}
            onMore={handlers.ON_OPEN_MODAL_ACTION_SHEET}
            onRetry={handlers.ON_RETRY}
            onDelete={handlers.ON_DELETE}
          />
        )}
        isAnimatedList={false}
        renderScrollComponent={renderScroller}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.rows}
        ListHeaderComponent={
          <View>
            <VerifyNotice
              kind="GOODS"
              verifyStatus={goods.verifyStatus}
              reason={goods.reason}
              reasonKey={goods.reasonKey}
            />
            <GoodsInformation goods={goods} />
            <View onLayout={handlers.ON_FORM_LAYOUT}>
              <YourComment
                key={id}
                ref={refs.yourCommentRef}
                goodsId={id}
                onEndUpdating={handlers.ON_END_UPDATING}
              />
            </View>
          </View>
        }
        ListEmptyComponent={<View />}
      />
      {renderModals()}
    </View>
  );
});
