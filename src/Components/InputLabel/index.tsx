import { KivIcon } from '@/Components/KivIcon';
import { KivText, type KivTextProps } from '@/Components/KivText';
import { Row } from '@/Components/Row';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Colors, Size, TEXT_TYPE } from '@/Themes';
import { isNilOrEmpty } from '@/Utils/isNilOrEmpty';

import { useStyles } from './styles';

/** The heading of a form control; what it does not name itself goes to its text. */
export type LabelRecord = Omit<KivTextProps, 'children'> & {
  name?: string;
  isRequire?: boolean;
  /** The colour of the star that marks a required field. */
  markColor?: string;
  icon?: { name?: string; size?: number; color?: string };
};

/** The label row that all form controls share; nothing without a label. */
export const InputLabel = withMemo(({ label }: { label?: LabelRecord }) => {
  const { styles, dynamicColors } = useStyles();
  if (!label || isNilOrEmpty(label)) return null;
  const {
    name,
    isRequire,
    markColor = Colors.sunsetOrange,
    icon,
    color = dynamicColors.black,
    style,
    ...rest
  } = label;
  return (
    <Row justifyContent="flex-start" style={styles.container}>
      <KivText
        type={TEXT_TYPE.TITLE_1}
        lineHeight={Size.width22}
        {...rest}
        color={color}
        style={[styles.text, style]}
      >
        {name}
      </KivText>
      {isRequire && (
        <KivText type={TEXT_TYPE.TITLE_1} color={markColor} style={[styles.mark, style]}>
          *
        </KivText>
      )}
      {!!icon?.name && (
        <KivIcon
          name={icon.name}
          size={icon.size ?? Size.width20}
          color={icon.color ?? dynamicColors.gray}
          style={styles.icon}
        />
      )}
    </Row>
  );
});
