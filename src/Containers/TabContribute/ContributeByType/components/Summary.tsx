import { View } from 'react-native';

import { KivText } from '@/Components/KivText';
import { CONTRIBUTE_TYPE } from '@/Config/community';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors } from '@/Themes';
import { isPlural } from '@/Utils/textFormat';

import type { Props as ScreenProps } from '..';
import { useStyles } from '../ContributeByType.styles';

type Props = Pick<ScreenProps, 'type' | 'total' | 'totalAccept' | 'totalNotAccepted'>;

/** How many there are, and how many of them were approved. Reviews need no approval. */
export const Summary = withMemo(({ type, total, totalAccept, totalNotAccepted }: Props) => {
  const { styles, dynamicColors } = useStyles();
  if (total === undefined || totalAccept === undefined || totalNotAccepted === undefined) return null;
  return (
    <View style={styles.summary}>
      <KivText color={dynamicColors.gray}>
        {type === CONTRIBUTE_TYPE.GOODS
          ? `${total} ${t('common.items')}`
          : isPlural(total, t('common.location').toLowerCase())}
      </KivText>
      <KivText color={Colors.deepSea}>{`${t('common.approved')}: ${totalAccept}`}</KivText>
      <KivText color={Colors.sunsetOrange}>{`${t('common.not.approved.yet')}: ${totalNotAccepted}`}</KivText>
    </View>
  );
});
