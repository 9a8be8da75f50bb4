import { useState } from 'react';
import { View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import { BackgroundDefault } from '@/Components/BackgroundDefault';
import { BackgroundItem, type BackgroundItemProps } from '@/Components/BackgroundDefault/BackgroundItem';
import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { ColorList } from '@/Components/ColorList';
import { KivImage } from '@/Components/KivImage';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { DraftBackground } from '@/State/PostDraft';
import { Images } from '@/Themes';

import { useStyles } from './styles';

type ToggleProps = {
  onPressItem: (background: DraftBackground) => void;
  onChooseColor: (color: string) => void;
  /** Leads back from the colours to the backgrounds. */
  item?: BackgroundItemProps['item'];
  selectedUrl?: string | null;
};

/** Dresses a short post: with a background, or with another colour of its text. */
export const Toggle = withMemo(({ onPressItem, onChooseColor, item, selectedUrl }: ToggleProps) => {
  const { styles } = useStyles();
  const [showBackground, setShowBackground] = useState(true);
  const change = () => setShowBackground(!showBackground);
  return (
    <View style={styles.strip}>
      <Animated.View key={String(showBackground)} entering={FadeIn} style={styles.members}>
        {showBackground ? (
          <BackgroundDefault onPressItem={onPressItem} selectedUrl={selectedUrl} />
        ) : (
          <ColorList onChooseColor={onChooseColor} />
        )}
      </Animated.View>
      {showBackground ? (
        <ButtonPreventDoubleClick
          ignoreHitSlop
          style={styles.switch}
          accessibilityLabel={t('create.post.text.color')}
          onPress={change}
        >
          <KivImage source={Images.pallet} style={styles.pallet} />
        </ButtonPreventDoubleClick>
      ) : (
        <BackgroundItem item={item} accessibilityLabel={t('create.post.background')} onPressItem={change} />
      )}
    </View>
  );
});
