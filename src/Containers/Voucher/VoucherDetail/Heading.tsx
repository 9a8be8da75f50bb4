import { View } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { Size, TEXT_TYPE } from '@/Themes';

import { useStyles } from './VoucherDetail.styles';

type Props = { icon: string; children: string };

/** Begins a section of the page. */
export function Heading({ icon, children }: Props) {
  const { styles, dynamicColors } = useStyles();
  return (
    <View style={styles.heading}>
      <KivIcon name={icon} size={Size.width20} color={dynamicColors.azureRadiance} aria-hidden />
      <KivText type={TEXT_TYPE.HEADING_4} accessibilityRole="header">
        {children}
      </KivText>
    </View>
  );
}
