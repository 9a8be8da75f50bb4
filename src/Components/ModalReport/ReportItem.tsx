import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivText } from '@/Components/KivText';
import { RadioButton } from '@/Components/RadioButton';
import type { ReasonType } from '@/Config/reports';
import { t } from '@/Locales';

import type { Reason } from './reportKinds';
import { useStyles } from './styles';

type Props = { item: Reason; selected: boolean; onPress: (type: ReasonType) => void };

export function ReportItem({ item, selected, onPress }: Props) {
  const { styles } = useStyles();
  return (
    <ButtonPreventDoubleClick
      ignoreHitSlop
      accessibilityRole="radio"
      aria-checked={selected}
      style={styles.reason}
      onPress={() => onPress(item.type)}
    >
      <KivText style={styles.reasonText}>{t(item.label)}</KivText>
      <RadioButton selected={selected} />
    </ButtonPreventDoubleClick>
  );
}
