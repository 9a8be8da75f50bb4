/*
 * Draws the sliders for price, rating and, if wanted, distance, with two buttons below. The
 * sliders take their positions from the `sliders` object, which the filter's hook reads and
 * writes, so no chosen value is kept here. Letting a slider go reports just the fields it
 * controls, and the buttons pass no values along.
 */
import { View } from 'react-native';

import { DistanceSlider } from '@/Components/DistanceSlider';
import { KivButton } from '@/Components/KivButton';
import { KivText } from '@/Components/KivText';
import { PriceSlider } from '@/Components/PriceSlider';
import { SimpleRatingSlider } from '@/Components/SimpleRatingSlider';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { TEXT_TYPE } from '@/Themes';

import type { ChosenFilter } from './filterValues';
import type { FilterSliders } from './useFilterSliders';

const useStyles = getStylesHook({
  slider: { marginBottom: 24 },
  buttons: { flexDirection: 'row', columnGap: 16 },
  button: { flex: 1, paddingHorizontal: 12, shadowOpacity: 0, elevation: 0 },
});

type Props = {
  /**
   * `values` holds what the sliders show, `refs` the handles of the sliders themselves; both come
   * from the same hook.
   */
  sliders: FilterSliders;
  sliderLength: number;
  /**
   * Without it the heading and slider for distance are left out; price and rating stay.
   */
  useDistance?: boolean;
  /** Whether the sliders limit anything; without that there is nothing to reset. */
  filtering: boolean;
  /** A slider has been let go. On phones its working value follows a moment later. */
  onChange: (changed: Partial<ChosenFilter>) => void;
  /**
   * Takes the place of `onCancel` on the left button while `filtering` is true, so that button
   * first clears the limits and, once they are gone, closes the panel.
   */
  onReset: () => void;
  onCancel: () => void;
  /**
   * Carries no values: whoever handles it has to read them from the sliders.
   */
  onApply: () => void;
};

/** What places can be limited to, and the buttons that do it. */
export const FilterFields = withMemo((props: Props) => {
  const { sliders, sliderLength, useDistance, filtering, onChange, onReset, onCancel, onApply } = props;
  // The price slider has two ends but one handle, so `fromPrice` and `toPrice` share `refs.price`.
  // Letting it go at 200,000 and 500,000 reports them as `minPrice` and `maxPrice`.
  const { values, refs } = sliders;
  const { styles, dynamicColors } = useStyles();
  const look = { sliderLength, containerStyle: styles.slider };
  return (
    <>
      {useDistance && (
        <>
          <KivText type={TEXT_TYPE.TITLE_1}>{`${t('filter.by.distance')} (0 - 50 km)`}</KivText>
          <DistanceSlider
            {...look}
            ref={refs.distance}
            distance={values.distance}
            onValuesChangeFinish={([distance]) => onChange({ distance })}
          />
        </>
      )}
      <KivText type={TEXT_TYPE.TITLE_1}>{t('home.map.filter.with.price')}</KivText>
      <PriceSlider
        {...look}
        ref={refs.price}
        fromPrice={values.fromPrice}
        toPrice={values.toPrice}
        onValuesChangeFinish={([minPrice, maxPrice]) => onChange({ minPrice, maxPrice })}
      />
      <KivText type={TEXT_TYPE.TITLE_1}>{`${t('home.map.filter.with.rated.point')} (0-100)`}</KivText>
      <SimpleRatingSlider
        {...look}
        ref={refs.point}
        sharedPoint={values.point}
        onValuesChangeFinish={([point]) => onChange({ point })}
      />
      <View style={styles.buttons}>
        <KivButton
          type={BUTTON_TYPE.OUTLINE}
          color={dynamicColors.azureRadiance}
          style={styles.button}
          onPress={filtering ? onReset : onCancel}
        >
          {t(filtering ? 'common.reset' : 'common.cancel')}
        </KivButton>
        <KivButton type={BUTTON_TYPE.SOLID} style={styles.button} onPress={onApply}>
          {t('common.apply')}
        </KivButton>
      </View>
    </>
  );
});
