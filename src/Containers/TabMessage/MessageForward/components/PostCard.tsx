import { View } from 'react-native';

import { Avatar } from '@/Components/Avatar';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { MentionText } from '@/Components/MentionText';
import type { ModalShareProps } from '@/Components/ModalShare';
import { NameBadge } from '@/Components/NameBadge';
import { FORMAT_DATE_TO_SHOW_LONG } from '@/Constants/dateFormats';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Colors, TEXT_TYPE } from '@/Themes';
import { formatDate } from '@/Utils/dates';
import { isVideo } from '@/Utils/mediaItem';

const useStyles = getStylesHook({
  card: {
    flexDirection: 'row',
    columnGap: 12,
    margin: 16,
    marginBottom: 4,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.black01,
  },
  post: { flex: 1, rowGap: 8 },
  creator: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  names: { flex: 1 },
  picture: { width: 80, height: 80, borderRadius: 8 },
});

export type SharedPost = ModalShareProps['dataPost'];

/** What is about to be shared. */
export const PostCard = withMemo(({ post }: { post: SharedPost }) => {
  const { styles, dynamicColors } = useStyles();
  const { creator, date, content, media } = post;
  const picture = isVideo(media) ? media?.urlBackground : media?.urlOptimize;
  return (
    <View style={styles.card}>
      <View style={styles.post}>
        <View style={styles.creator}>
          <Avatar avatar={creator.avatar} size={36} disabled />
          <View style={styles.names}>
            <NameBadge name={creator.name ?? ''} userLabel={creator.label} numberOfLines={1} disabled />
            {!!date && (
              <KivText type={TEXT_TYPE.TIPS_2} color={dynamicColors.gray}>
                {formatDate(date, FORMAT_DATE_TO_SHOW_LONG())}
              </KivText>
            )}
          </View>
        </View>
        {!!content && <MentionText content={content} numberOfLines={3} hideShowMore disablePress />}
      </View>
      {!!picture && <KivImage source={picture} style={styles.picture} />}
    </View>
  );
});
