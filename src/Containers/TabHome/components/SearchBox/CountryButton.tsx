/*
 * Shows the selected country's flag, read from the store, so whoever places the button passes no
 * country. With a handler it is a button, without one a mere picture.
 */
import { KivIcon } from '@/Components/KivIcon';
import { KivImage } from '@/Components/KivImage';
import { TouchableScale } from '@/Components/TouchableScale';
import { HIT_SLOP_CHIP } from '@/Constants/press';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { HomeSearchSelectors } from '@/State/HomeSearch';
import { Size } from '@/Themes';

import { useStyles } from './styles';

/** The flag of the country that is searched; without `onPress` it only shows it. */
export const CountryButton = withMemo(({ onPress }: { onPress?: () => void }) => {
  const { styles, dynamicColors } = useStyles();
  const country = useAppSelector(HomeSearchSelectors.selectSelectedCountry);
  // Without onPress it is disabled and also hidden from screen readers as an element of its own,
  // as in SearchBox, where the whole field is the button. Until a country is known the label ends
  // after the colon.
  return (
    <TouchableScale
      disabled={!onPress}
      accessible={!!onPress}
      accessibilityLabel={`${t('common.choose.country')}: ${country?.name ?? ''}`}
      hitSlop={HIT_SLOP_CHIP}
      style={styles.country}
      onPress={onPress}
    >
      <KivImage source={country?.flagPicture} pictureBlur={country?.flagPictureBlur} style={styles.flag} />
      <KivIcon name="down" size={Size.width12} color={dynamicColors.gray} />
    </TouchableScale>
  );
});
