import { View, type StyleProp, type ViewStyle } from 'react-native';

import { KivImage, type PictureInput } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { SelectTypePost, type SelectTypePostProps } from '@/Components/SelectTypePost';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Images, Styles, TEXT_TYPE } from '@/Themes';

const useStyles = getStylesHook({
  row: { flexDirection: 'row', alignItems: 'center' },
  avatar: Styles.circle(44),
  texts: { flex: 1, minHeight: 44, marginLeft: 8, justifyContent: 'space-evenly' },
  second: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
});

type AvatarUserProps = {
  name?: string | null;
  /** Stands in the second line. Without a date that line is left out, and with it the choice of the audience. */
  date?: string;
  /** When it is missing, the app's own picture is shown. */
  urlAvatar?: PictureInput;
  containerStyle?: StyleProp<ViewStyle>;
  accessType?: SelectTypePostProps['accessType'];
  /** With an `accessType` this lets the user change who may see the post. */
  onSubmitAccessType?: SelectTypePostProps['onSubmit'];
};

/** Who is writing, when, and for whom. */
export const AvatarUser = withMemo((props: AvatarUserProps) => {
  const { name, date, urlAvatar, containerStyle, accessType, onSubmitAccessType } = props;
  const { styles, dynamicColors } = useStyles();
  return (
    <View style={[styles.row, containerStyle]}>
      <KivImage source={urlAvatar || Images.logoTav} fallback={Images.logoTav} style={styles.avatar} />
      <View style={styles.texts}>
        <KivText type={TEXT_TYPE.TITLE_1} numberOfLines={2}>
          {name}
        </KivText>
        {!!date && (
          <View style={styles.second}>
            <KivText type={TEXT_TYPE.TIPS_2} color={dynamicColors.gray}>
              {date}
            </KivText>
            {!!accessType && onSubmitAccessType && (
              <SelectTypePost accessType={accessType} onSubmit={onSubmitAccessType} />
            )}
          </View>
        )}
      </View>
    </View>
  );
});
