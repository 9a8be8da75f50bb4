import { KivText } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, TEXT_TYPE } from '@/Themes';

import { useStyles } from './styles';

type LabelProps = { text: string; require?: boolean };

/** "Step 3: Check the address" */
export const getStepText = (step: number, text: string) => `${t('common.step')} ${step}: ${text}`;

/** The heading of a step. */
export const Label = withMemo(({ text, require: isRequired = false }: LabelProps) => {
  const { styles } = useStyles();
  return (
    <KivText type={TEXT_TYPE.TITLE_1} style={styles.label}>
      {text}
      {isRequired && (
        <KivText type={TEXT_TYPE.TITLE_1} color={Colors.sunsetOrange}>
          {' *'}
        </KivText>
      )}
    </KivText>
  );
});
