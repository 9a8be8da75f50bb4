import { View } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Size, TEXT_TYPE } from '@/Themes';

import { useStyles } from './PersonalLocationDetail.styles';

type Props = { icon: string; color?: string; label?: string; text?: string | null; type?: TEXT_TYPE };

/** One thing known of the place; nothing where it is not. */
export const DetailLine = withMemo(({ icon, color, label, text, type = TEXT_TYPE.BODY_1 }: Props) => {
  const { styles, dynamicColors } = useStyles();
  if (!text?.trim()) return null;
  return (
    <View style={styles.line}>
      <KivIcon name={icon} size={Size.width20} color={color ?? dynamicColors.azureRadiance} aria-hidden />
      <KivText type={type} style={styles.lineText}>
        {!!label && <KivText type={TEXT_TYPE.TITLE_1}>{`${label}: `}</KivText>}
        {text}
      </KivText>
    </View>
  );
});
