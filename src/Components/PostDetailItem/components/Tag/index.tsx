/*
 * Renders two lines about a post: the people it was written with and, unless switched off, its
 * place through LocationLine. Of the people just the first gets an avatar and a name; the rest
 * become a number that opens a screen by the post id. The two lines are independent, so a post
 * without tagged people can still show its place.
 */
import { View } from 'react-native';

import { Avatar } from '@/Components/Avatar';
import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivText } from '@/Components/KivText';
import { NameBadge } from '@/Components/NameBadge';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import type { PostLocation, PostRecord } from '@/State/Post';
import { TEXT_TYPE } from '@/Themes';
import { getLongName } from '@/Utils/textFormat';

import { LocationLine } from './LocationLine';
import { useStyles } from './styles';

type TagProps = {
  user?: PostRecord['tagPost']['user'];
  location?: PostLocation;
  /**
   * Needed by the press on the other people alone; without it that press does nothing.
   */
  postId?: number;
  /** The text of the post: the map shows the places that it mentions too. */
  content?: string;
  /**
   * BodyPostShare turns this off for a review, whose body deals with the place itself.
   */
  showLocation?: boolean;
};

/** With whom a post was written, and where. */
export const Tag = withMemo(({ user = [], location, postId, content, showLocation = true }: TagProps) => {
  const { styles } = useStyles();
  const [first] = user;
  // Three people give 2 here, so the first is named and two are counted; with one it is 0 and with
  // none -1, and neither passes the test for more than zero.
  const others = user.length - 1;

  return (
    <>
      {first && (
        <View style={styles.withLine}>
          <KivText type={TEXT_TYPE.TAG} style={styles.word}>{`${t('create.post.with')}: `}</KivText>
          <View style={styles.users}>
            <View style={styles.user}>
              <Avatar avatar={first.avatar} userId={first.id} size={24} showBorder={false} />
              <NameBadge
                name={getLongName({ text: first.name ?? '' })}
                userId={first.id}
                typeText={TEXT_TYPE.TAG}
                containerStyle={styles.name}
              />
            </View>
            {others > 0 && (
              <ButtonPreventDoubleClick
                style={styles.others}
                onPress={() => postId && push(ROUTE_NAME.TAG_USER_STATISTIC, { postId })}
              >
                <KivText type={TEXT_TYPE.TAG} style={styles.word}>
                  {`${t('post.and')} ${others} ${t(others === 1 ? 'post.other.person' : 'post.other.people')}`}
                </KivText>
              </ButtonPreventDoubleClick>
            )}
          </View>
        </View>
      )}
      {showLocation && <LocationLine location={location} content={content} />}
    </>
  );
});
