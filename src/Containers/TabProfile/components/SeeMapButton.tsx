/*
 * Draws a small solid button with a map icon and a fixed text. `label` goes only into the
 * accessibility label, after that text, so that a screen reader can tell apart two buttons that
 * look the same.
 */
import { KivButton } from '@/Components/KivButton';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Images, KivStyleSheet } from '@/Themes';

const styles = KivStyleSheet.create({ button: { height: 44, paddingHorizontal: 16 } });

type Props = { label: string; onPress: () => void };

/** Opens one of the maps of a profile; `label` says of what. */
export const SeeMapButton = withMemo(({ label, onPress }: Props) => (
  <KivButton
    type={BUTTON_TYPE.SOLID_SMALL}
    icon={Images.map3}
    color={Colors.black06}
    textColor={Colors.white}
    style={styles.button}
    accessibilityLabel={`${t('common.see.map')}: ${label}`}
    onPress={onPress}
  >
    {t('common.see.map')}
  </KivButton>
));
