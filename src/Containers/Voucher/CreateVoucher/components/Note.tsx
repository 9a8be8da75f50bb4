import { View } from 'react-native';

import { KivText } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { TEXT_TYPE } from '@/Themes';

import { useStyles } from '../CreateVoucher.styles';

const NOTES = ['voucher.note.one', 'voucher.note.two', 'voucher.note.three'] as const;

/** What happens with the voucher once it is sent. */
export const Note = withMemo(() => {
  const { styles, dynamicColors } = useStyles();
  return (
    <View style={styles.notes}>
      <KivText type={TEXT_TYPE.TIPS_2} color={dynamicColors.gray}>
        {t('voucher.phone.number.note')}
      </KivText>
      <KivText type={TEXT_TYPE.TITLE_1}>{t('common.note')}</KivText>
      {NOTES.map((note) => (
        <KivText key={note}>{t(note)}</KivText>
      ))}
    </View>
  );
});
