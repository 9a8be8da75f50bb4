import { Pressable, View } from 'react-native';
import Animated, { FadeInUp } from 'react-native-reanimated';

import { KivText } from '@/Components/KivText';
import { FilterFields } from '@/Components/ModalFilter/FilterFields';
import { KeyboardScrollView } from '@/Device/keyboard';
import { useMeantPress } from '@/HOOK/useMeantPress';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Metrics, Size, TEXT_TYPE } from '@/Themes';

import type { Props } from '.';
import { useLocationFilterLogic } from './LocationFilter.logic';
import { useStyles } from './LocationFilter.styles';

const sliderLength = Metrics.screenWidth - Size.width36 - Size.width30;

/** Limits the places of a map to good ones, or to those that the user can afford. */
export const LocationFilter = withMemo((props: Props) => {
  const { styles } = useStyles();
  const { sliders, filtering, handlers } = useLocationFilterLogic(props);
  const pressBeside = useMeantPress(handlers.ON_GO_BACK);
  return (
    <View style={styles.screen}>
      <KeyboardScrollView
        bounces={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <Pressable
          style={styles.beside}
          accessibilityRole="button"
          accessibilityLabel={t('common.close')}
          onPress={pressBeside}
        />
        <Animated.View entering={FadeInUp} style={styles.card} role="dialog" aria-modal>
          <KivText type={TEXT_TYPE.HEADING_3} accessibilityRole="header" style={styles.title}>
            {t('common.filter')}
          </KivText>
          <FilterFields
            sliders={sliders}
            sliderLength={sliderLength}
            filtering={filtering}
            onChange={handlers.ON_CHANGE}
            onReset={handlers.ON_RESET}
            onCancel={handlers.ON_GO_BACK}
            onApply={handlers.ON_APPLY}
          />
        </Animated.View>
      </KeyboardScrollView>
    </View>
  );
});
