import { ActivityIndicator, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { Row } from '@/Components/Row';
import { getPressedState } from '@/Device/pressedState';
import { withMemo } from '@/HOOK/wrappers/withMemo';

import { useStyles } from './styles';

type ButtonSelectProps = {
  label?: string;
  active?: boolean;
  onPress?: () => void;
  disabled?: boolean;
  loading?: boolean;
  iconLeft?: { name?: string; size?: number; color?: string; style?: StyleProp<TextStyle> };
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A choice in words, coloured while it is the chosen one. */
export const ButtonSelect = withMemo((props: ButtonSelectProps) => {
  const { label, active = false, onPress, disabled, loading = false, iconLeft, style, textStyle } = props;
  const { styles, dynamicColors } = useStyles();
  return (
    <ButtonPreventDoubleClick
      style={[styles.container, style]}
      disabled={disabled}
      accessibilityLabel={label}
      {...getPressedState(active)}
      aria-busy={loading}
      onPress={onPress}
    >
      {loading ? (
        <ActivityIndicator size="small" color={dynamicColors.azureRadiance} />
      ) : (
        <Row justifyContent="flex-start">
          {!!iconLeft?.name && <KivIcon {...iconLeft} name={iconLeft.name} />}
          <KivText
            color={active ? dynamicColors.azureRadiance : dynamicColors.gray}
            style={[styles.label, textStyle]}
          >
            {label}
          </KivText>
        </Row>
      )}
    </ButtonPreventDoubleClick>
  );
});
