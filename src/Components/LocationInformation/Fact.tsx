import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Colors, Size } from '@/Themes';

import { useStyles } from './styles';

type Props = {
  icon: string;
  /** Without it the row is not drawn. */
  children?: string | null;
  /** Makes it a link. */
  onPress?: () => void;
};

/** One line of what is told of a place. */
export const Fact = withMemo(({ icon, children, onPress }: Props) => {
  const { styles, dynamicColors } = useStyles();
  if (!children) return null;
  const content = (
    <>
      <View style={styles.factIcon} aria-hidden>
        <KivIcon name={icon} size={Size.width20} color={dynamicColors.gray} />
      </View>
      <KivText
        color={onPress && Colors.azureRadiance}
        numberOfLines={onPress ? 1 : undefined}
        style={styles.factText}
      >
        {children}
      </KivText>
    </>
  );
  if (!onPress) return <View style={styles.fact}>{content}</View>;
  return (
    <ButtonPreventDoubleClick
      ignoreHitSlop
      accessibilityRole="link"
      accessibilityLabel={children}
      style={styles.fact}
      onPress={onPress}
    >
      {content}
    </ButtonPreventDoubleClick>
  );
});
