/*
 * Draws the round button that leaves the current screen through the navigation service. It takes
 * no props, and its look comes from the styles that the search box parts share.
 */
import { KivIcon } from '@/Components/KivIcon';
import { TouchableScale } from '@/Components/TouchableScale';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { goBack } from '@/Navigation/service';
import { Colors, Size } from '@/Themes';

import { useStyles } from './styles';

export const BackButton = withMemo(() => {
  const { styles } = useStyles();
  return (
    <TouchableScale style={styles.back} accessibilityLabel={t('control.back')} onPress={() => void goBack()}>
      <KivIcon name="back-outline" size={Size.width18} color={Colors.white} />
    </TouchableScale>
  );
});
