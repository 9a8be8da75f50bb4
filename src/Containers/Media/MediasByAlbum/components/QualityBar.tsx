/*
 * Lets the user choose between original and HD quality through a group of radio buttons. The bar
 * keeps no state: a press reports the id through `onSelect`, and the mark moves once the parent
 * passes the new `quality`.
 */
import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivText } from '@/Components/KivText';
import { RadioButton } from '@/Components/RadioButton';
import { MEDIA_QUALITY } from '@/Config/mediaQuality';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

import { useStyles } from '../MediasByAlbum.styles';

/**
 * The order here is the order on the screen. `as const` keeps the texts as literal translation
 * keys instead of widening them to plain strings.
 */
const OPTIONS = [
  { id: MEDIA_QUALITY.ORIGINAL, text: 'common.original.quality' },
  { id: MEDIA_QUALITY.HD, text: 'common.hd.quality' },
] as const;

type Props = { quality: MEDIA_QUALITY; onSelect: (quality: MEDIA_QUALITY) => void };

/**
 * Pressing the option that is already marked calls `onSelect` as well, so the parent must cope
 * with an unchanged value.
 */
export const QualityBar = withMemo(({ quality, onSelect }: Props) => {
  const { styles } = useStyles();
  return (
    <View style={styles.qualityBar} accessibilityRole="radiogroup">
      {OPTIONS.map(({ id, text }) => (
        <ButtonPreventDoubleClick
          key={id}
          style={styles.quality}
          accessibilityRole="radio"
          aria-checked={id === quality}
          onPress={() => onSelect(id)}
        >
          <RadioButton selected={id === quality} />
          <KivText>{t(text)}</KivText>
        </ButtonPreventDoubleClick>
      ))}
    </View>
  );
});
