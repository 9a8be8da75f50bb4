import { useMemo } from 'react';
import { View } from 'react-native';

import { KivText } from '@/Components/KivText';
import { MediaSelectedList } from '@/Components/MediaSelectedList';
import { MentionText } from '@/Components/MentionText';
import { MenuButton } from '@/Components/MenuButton';
import { SendingLine } from '@/Components/SendingLine';
import { COMMENT_STATUS } from '@/Config/community';
import { RESOURCE_TYPE } from '@/Config/posts';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { GoodsCommentRecord } from '@/State/Goods';
import { ProfileSelectors } from '@/State/Profile';
import { TEXT_TYPE } from '@/Themes';
import { isEqualWithoutNil } from '@/Utils/comparisons';
import { isNilOrEmpty } from '@/Utils/isNilOrEmpty';
import { getPriceText } from '@/Utils/prices';

import { Author } from './Author';

type Props = {
  item: GoodsCommentRecord;
  /** While a comment is in the form. */
  isMenuHidden: boolean;
  isDeleting: boolean;
  onMore: (comment: GoodsCommentRecord) => void;
  onRetry: (comment: GoodsCommentRecord) => void;
  onDelete: (comment: GoodsCommentRecord) => void;
};

const useStyles = getStylesHook({
  row: { paddingHorizontal: 12, paddingVertical: 8, rowGap: 4 },
  /** In line with the texts. */
  picture: { marginTop: 4 },
});

/** The price that somebody has seen, with what they say about it. */
export const CommentItem = withMemo((props: Props) => {
  const { item, isMenuHidden, isDeleting, onMore, onRetry, onDelete } = props;
  const { styles } = useStyles();
  const currentUserId = useAppSelector(ProfileSelectors.selectCurrentUserId);
  const { content, minPrice, currencyId, status, picture: url, pictureBlur: urlBlur, pictureMetadata } = item;
  const isOwn = isEqualWithoutNil(item.creatorId, currentUserId);
  const medias = useMemo(
    () =>
      url
        ? [{ url, urlBackground: url, urlBlur, metadata: pictureMetadata, resourceType: RESOURCE_TYPE.IMAGE }]
        : [],
    [url, urlBlur, pictureMetadata],
  );
  return (
    <View style={styles.row}>
      <Author name={item.creatorName} avatar={item.creatorAvatar} label={item.label} date={item.createdAt}>
        {isOwn && status === COMMENT_STATUS.POSTED && !isMenuHidden && (
          <MenuButton loading={isDeleting} onPress={() => onMore(item)} />
        )}
      </Author>
      {!isNilOrEmpty(minPrice) && (
        <KivText type={TEXT_TYPE.TITLE_1}>
          {getPriceText({ minPrice, maxPrice: minPrice, currencyId })}
        </KivText>
      )}
      {!!content && <MentionText content={content} />}
      <MediaSelectedList medias={medias} containerStyle={styles.picture} />
      <SendingLine status={status} onRetry={() => onRetry(item)} onDelete={() => onDelete(item)} />
    </View>
  );
});
