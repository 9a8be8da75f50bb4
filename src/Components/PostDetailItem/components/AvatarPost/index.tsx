/*
 * Draws the head of a post: the writer's picture, beside it the name with an optional menu button,
 * and below the name the time, the date and an icon for who may see the post. That lower line
 * hangs on the date as a whole, so a post without a date shows no access icon either. The picture
 * and the name both get the writer's id.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { Avatar } from '@/Components/Avatar';
import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { NameBadge } from '@/Components/NameBadge';
import { FORMAT_TIME } from '@/Config/dates';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { getIconAccessType, type PostRecord } from '@/State/Post';
import { Colors, Size, TEXT_TYPE } from '@/Themes';
import { dayjs } from '@/Utils/dayjs';

import { MoreButton } from './MoreButton';
import { useStyles } from './styles';

type AvatarPostProps = {
  creator: PostRecord['creator'];
  /** When the post was written. */
  date?: string | null;
  /** Opens the post's menu; without it there is no button for it. */
  onMore?: () => void;
  /** The menu is on its way. */
  loading?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Who wrote a post, when, and who may see it. */
export const AvatarPost = withMemo((props: AvatarPostProps) => {
  const { creator, date, onMore, loading, containerStyle } = props;
  // The access type is a field of the creator record here, not of the post.
  const { id, name, avatar, label, postAccessType } = creator;
  const { styles, dynamicColors } = useStyles();
  // For an undefined date dayjs takes the present moment, and for null it gives an invalid date.
  // Neither may be drawn, so the line below is tied to date itself and not to day.
  const day = dayjs(date);

  // The name takes the free width and wraps to two lines at most, which keeps the menu button at
  // the right edge. The date pattern comes from the locale texts, while the time pattern is the
  // same in each language.
  return (
    <View style={[styles.container, containerStyle]}>
      <Avatar avatar={avatar} userId={id} size={44} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <NameBadge
            name={name ?? ''}
            userId={id}
            userLabel={label}
            numberOfLines={2}
            containerStyle={styles.name}
          />
          {onMore && <MoreButton loading={loading} onPress={onMore} />}
        </View>
        {date && (
          <View style={styles.line}>
            <KivText type={TEXT_TYPE.TIPS_2} color={Colors.gray}>
              {day.format(FORMAT_TIME)}
            </KivText>
            <View style={styles.dot} />
            <KivText type={TEXT_TYPE.TIPS_2} color={Colors.gray}>
              {day.format(t('FORMAT_DATE_TO_SHOW_LONG'))}
            </KivText>
            {postAccessType && (
              <KivIcon
                name={getIconAccessType(postAccessType)}
                size={Size.font12}
                color={dynamicColors.gray}
                style={styles.access}
              />
            )}
          </View>
        )}
      </View>
    </View>
  );
});
