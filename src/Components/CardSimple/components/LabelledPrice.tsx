/*
 * Nests a translated label and a formatted amount in one text, so that they wrap together as one
 * paragraph. The price type is taken from getPriceText, so the two cannot drift apart.
 */
import { KivText } from '@/Components/KivText';
import { t, type TextKey } from '@/Locales';
import { TEXT_TYPE } from '@/Themes';
import { getPriceText } from '@/Utils/prices';

import { useStyles } from '../styles';

type Props = { label: TextKey; price: Parameters<typeof getPriceText>[0] };

/** "Price: 150,000đ" */
export function LabelledPrice({ label, price }: Props) {
  const { styles } = useStyles();
  return (
    <KivText type={TEXT_TYPE.BODY_2} style={styles.lineText}>
      <KivText type={TEXT_TYPE.BUTTON_2}>{`${t(label)}: `}</KivText>
      {getPriceText(price)}
    </KivText>
  );
}
