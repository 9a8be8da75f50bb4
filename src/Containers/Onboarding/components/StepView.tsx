/*
 * Draws one page of the introduction: picture, title and description from top to bottom. It holds
 * no state; the page is as wide as the screen, which makes the paging of the scroll view stop at
 * its edge.
 */
import { View } from 'react-native';

import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t, type TextKey } from '@/Locales';
import { TEXT_TYPE } from '@/Themes';

import { useStyles } from '../Onboarding.styles';

/**
 * `image` is the number React Native gives a bundled picture. The texts arrive as translation keys
 * and are translated here; `color` applies to the title alone.
 */
type Props = { image: number; title: TextKey; description: TextKey; color: string };

export const StepView = withMemo(({ image, title, description, color }: Props) => {
  const { styles } = useStyles();
  return (
    // A keyboard goes from page to page; the pager follows the focus.
    <View style={styles.page} tabIndex={0} role="group" aria-label={t(title)}>
      <KivImage source={image} resizeMode="contain" style={styles.picture} />
      <KivText type={TEXT_TYPE.HEADING_2} color={color} accessibilityRole="header" style={styles.title}>
        {t(title)}
      </KivText>
      <KivText type={TEXT_TYPE.LINK_1} style={styles.description}>
        {t(description)}
      </KivText>
    </View>
  );
});
