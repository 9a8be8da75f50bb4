import { View } from 'react-native';

import { DistanceSlider } from '@/Components/DistanceSlider';
import { KivButton } from '@/Components/KivButton';
import { KivText } from '@/Components/KivText';
import { BottomPanel } from '@/Components/modalKit/BottomPanel';
import { PriceSlider } from '@/Components/PriceSlider';
import { SimpleRatingSlider } from '@/Components/SimpleRatingSlider';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Metrics, Size, TEXT_TYPE } from '@/Themes';

import { useModalFilterHandler } from './ModalFilter.logic';
import { useStyles } from './styles';
import type { ModalFilterProps } from './types';

const sliderLength = Metrics.screenWidth - Size.width48;

/** Narrows a list of places. It keeps what was applied last, so it stays mounted while it is hidden. */
export const ModalFilter = withMemo((props: ModalFilterProps) => {
  const { isVisible, onCloseModal, useDistance = true } = props;
  const { styles, dynamicColors } = useStyles();
  const { handlers, filtering, ref, sharedValue } = useModalFilterHandler(props, props.ref);

  return (
    <BottomPanel
      isVisible={isVisible}
      onCloseModal={onCloseModal}
      onModalHide={handlers.ON_MODAL_HIDE}
      title={t('common.filter')}
    >
      <View style={styles.content}>
        {useDistance && (
          <>
            <KivText type={TEXT_TYPE.TITLE_1}>{`${t('filter.by.distance')} (0 - 50 km)`}</KivText>
            <DistanceSlider
              ref={ref.distanceSliderRef}
              distance={sharedValue.sharedDistance}
              sliderLength={sliderLength}
              containerStyle={styles.slider}
              onValuesChangeFinish={handlers.ON_CHANGE_DISTANCE_FINISH}
            />
          </>
        )}
        <KivText type={TEXT_TYPE.TITLE_1}>{t('home.map.filter.with.price')}</KivText>
        <PriceSlider
          ref={ref.priceSliderRef}
          fromPrice={sharedValue.sharedFromPrice}
          toPrice={sharedValue.sharedToPrice}
          sliderLength={sliderLength}
          containerStyle={styles.slider}
          onValuesChangeFinish={handlers.ON_CHANGE_PRICE_FINISH}
        />
        <KivText type={TEXT_TYPE.TITLE_1}>{`${t('home.map.filter.with.rated.point')} (0-100)`}</KivText>
        <SimpleRatingSlider
          ref={ref.ratingSliderRef}
          sharedPoint={sharedValue.sharedPoint}
          sliderLength={sliderLength}
          containerStyle={styles.slider}
          onValuesChangeFinish={handlers.ON_CHANGE_POINT_FINISH}
        />
        <View style={styles.buttons}>
          <KivButton
            type={BUTTON_TYPE.OUTLINE}
            color={dynamicColors.azureRadiance}
            style={styles.button}
            onPress={handlers.ON_RESET}
          >
            {t(filtering ? 'common.reset' : 'common.cancel')}
          </KivButton>
          <KivButton type={BUTTON_TYPE.SOLID} style={styles.button} onPress={handlers.ON_APPLY}>
            {t('common.apply')}
          </KivButton>
        </View>
      </View>
    </BottomPanel>
  );
});
