import { View } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { LoadingPost } from '@/Components/LoadingPost';
import { PagesFailure } from '@/Components/PagedList/PagesFailure';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Size, TEXT_TYPE } from '@/Themes';

import { useStyles } from '../PostDetail.styles';

type Props = { isLoading: boolean; hasFailed: boolean; isOffline: boolean; onRetry: () => void };

/** In place of a post that is not there, or not there yet. */
export const EmptyContent = withMemo(({ isLoading, hasFailed, isOffline, onRetry }: Props) => {
  const { styles } = useStyles();
  if (isLoading) return <LoadingPost />;
  if (hasFailed)
    return (
      <View style={styles.notice}>
        <PagesFailure isOffline={isOffline} onRetry={onRetry} />
      </View>
    );
  return (
    <View style={styles.notice}>
      <KivIcon name="lock" size={Size.width52} color={Colors.gray} />
      <KivText type={TEXT_TYPE.HEADING_4} style={styles.noticeText}>
        {t('post.content.not.show')}
      </KivText>
      <KivText type={TEXT_TYPE.BODY_2} color={Colors.gray} style={styles.noticeText}>
        {t('post.content.not.show.description')}
      </KivText>
    </View>
  );
});
