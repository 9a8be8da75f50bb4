import { View } from 'react-native';

import { KivText } from '@/Components/KivText';
import { MessageAvatar } from '@/Components/MessageAvatar';
import { TouchableScale } from '@/Components/TouchableScale';
import { POST_TYPE } from '@/Config/posts';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { TEXT_TYPE } from '@/Themes';

import type { MessagePostViewProps } from '.';
import { useMessagePostLogic } from './MessagePost.logic';
import { useStyles } from './MessagePost.styles';
import { getMapCounts, getPostText } from './postParts';
import { PostPicture } from './PostPicture';

/** The card of a post that somebody has sent. */
export const MessagePost = withMemo((props: MessagePostViewProps) => {
  const { styles } = useStyles();
  const { shownPost, isHidden, open } = useMessagePostLogic(props);
  const text = getPostText(shownPost);
  const counts = shownPost?.postType === POST_TYPE.MY_MAP ? getMapCounts(shownPost) : [];

  return (
    <TouchableScale minScale={0.95} style={styles.card} onPress={open} onLongPress={props.onLongPress}>
      <PostPicture post={shownPost} isHidden={isHidden} />
      {!isHidden && (
        <>
          {!!text && (
            <KivText type={TEXT_TYPE.TITLE_1} numberOfLines={2} style={styles.text}>
              {text}
            </KivText>
          )}
          {counts.length > 0 && (
            <View style={styles.counts}>
              {counts.map(([count, unit]) => (
                <KivText key={unit} type={TEXT_TYPE.TIPS_2} style={styles.faint}>
                  <KivText type={TEXT_TYPE.TITLE_2} style={styles.faint}>
                    {count}
                  </KivText>{' '}
                  {unit}
                </KivText>
              ))}
            </View>
          )}
          <View style={styles.owner}>
            <MessageAvatar source={shownPost?.creator.avatar} style={styles.avatar} />
            <KivText type={TEXT_TYPE.TIPS_2} numberOfLines={1} style={[styles.faint, styles.name]}>
              {shownPost?.creator.name || 'Tavuro'}
            </KivText>
          </View>
        </>
      )}
    </TouchableScale>
  );
});
