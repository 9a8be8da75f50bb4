/*
 * Draws a settings row with a title and, where there is a value to show, a switch. It keeps no
 * state: a change goes to the owner, whose new `active` moves the switch.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { KivText } from '@/Components/KivText';
import { Row } from '@/Components/Row';
import { Switch } from '@/Components/Switch';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { TEXT_TYPE } from '@/Themes';

import { useStyles } from './styles';

type SwitchSettingRowProps<Type> = {
  title: string;
  textType?: TEXT_TYPE;
  /** Without it the row shows its title alone. */
  active?: boolean | null;
  /** Handed back with each change. */
  type?: Type;
  onChangeValue?: (active: boolean, type?: Type) => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * The comma in `<Type,>` keeps the parser from taking it for a JSX tag.
 */
export const SwitchSettingRow = withMemo(<Type,>(props: SwitchSettingRowProps<Type>) => {
  const { title, textType = TEXT_TYPE.TITLE_1, active, type, onChangeValue, containerStyle } = props;
  const { styles } = useStyles();
  // False still draws a switch; only null and undefined leave it out. Pressing it while false
  // calls `onChangeValue(true, type)`.
  return (
    <Row style={[styles.container, containerStyle]}>
      <KivText type={textType} style={styles.title}>
        {title}
      </KivText>
      {typeof active === 'boolean' && (
        <Switch
          active={active}
          accessibilityLabel={title}
          onChangeValue={(value) => onChangeValue?.(value, type)}
        />
      )}
    </Row>
  );
});
