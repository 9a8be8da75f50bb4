import { Pressable, View } from 'react-native';
import Animated, { FadeInUp } from 'react-native-reanimated';

import { KivButton } from '@/Components/KivButton';
import { KivText } from '@/Components/KivText';
import { PriceSlider } from '@/Components/PriceSlider';
import { SimpleRatingSlider } from '@/Components/SimpleRatingSlider';
import { BUTTON_TYPE } from '@/Constants/buttonType';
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
  const { styles, dynamicColors } = useStyles();
  const { state, handlers, sharedValues, refs } = useLocationFilterLogic(props);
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
          <KivText type={TEXT_TYPE.TITLE_1}>{`${t('home.map.filter.with.rated.point')} (0-100)`}</KivText>
          <SimpleRatingSlider
            ref={refs.ratingSliderRef}
            sharedPoint={sharedValues.sharedPoint}
            sliderLength={sliderLength}
            containerStyle={styles.slider}
            onValuesChangeFinish={handlers.ON_UPDATE_BUTTON_TEXT}
          />
          <KivText type={TEXT_TYPE.TITLE_1}>{t('home.map.filter.with.price')}</KivText>
          <PriceSlider
            ref={refs.priceSliderRef}
            fromPrice={sharedValues.sharedFromPrice}
            toPrice={sharedValues.sharedToPrice}
            sliderLength={sliderLength}
            containerStyle={styles.slider}
            onValuesChangeFinish={handlers.ON_UPDATE_BUTTON_TEXT}
          />
          <View style={styles.buttons}>
            <KivButton
              type={BUTTON_TYPE.OUTLINE}
              color={dynamicColors.azureRadiance}
              style={styles.button}
              onPress={state.filtering ? handlers.ON_RESET : handlers.ON_GO_BACK}
            >
              {t(state.filtering ? 'common.reset' : 'common.cancel')}
            </KivButton>
            <KivButton type={BUTTON_TYPE.SOLID} style={styles.button} onPress={handlers.ON_APPLY}>
              {t('common.apply')}
            </KivButton>
          </View>
        </Animated.View>
      </KeyboardScrollView>
    </View>
  );
});
