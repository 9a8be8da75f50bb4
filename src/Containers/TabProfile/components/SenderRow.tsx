import { View } from 'react-native';

import { KivText } from '@/Components/KivText';
import { MessageAvatar } from '@/Components/MessageAvatar';
import { FORMAT_DATE_TO_SHOW_SHORT } from '@/Constants/dateFormats';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Colors, Images, Styles, TEXT_TYPE } from '@/Themes';
import { formatDate } from '@/Utils/dates';

const useStyles = getStylesHook({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  avatar: { ...Styles.circle(44), borderWidth: 1, borderColor: Colors.black01 },
  texts: { flex: 1, rowGap: 2 },
});

type Props = { name: string; avatar?: string | null; /** Null shows none. */ date?: string | null };

/** Who writes, and when. Without a picture it is the app's team; without a day, today. */
export const SenderRow = withMemo(({ name, avatar, date }: Props) => {
  const { styles, dynamicColors } = useStyles();
  return (
    <View style={styles.row}>
      <MessageAvatar source={avatar === undefined ? Images.logoTav : avatar} style={styles.avatar} />
      <View style={styles.texts}>
        <KivText type={TEXT_TYPE.TITLE_1} numberOfLines={1}>
          {name}
        </KivText>
        {date !== null && (
          <KivText type={TEXT_TYPE.TIPS_2} color={dynamicColors.gray}>
            {formatDate(date ?? new Date(), FORMAT_DATE_TO_SHOW_SHORT())}
          </KivText>
        )}
      </View>
    </View>
  );
});
