/*
 * Puts the filter's fields into a bottom panel. Closing the panel by itself counts as cancelling,
 * so it applies nothing.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { BottomPanel } from '@/Components/modalKit/BottomPanel';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { KivStyleSheet, Metrics, Size } from '@/Themes';

import { FilterFields } from './FilterFields';

/**
 * `sliderLength` is left out because it is worked out here, not by the caller.
 */
type Props = Omit<ComponentProps<typeof FilterFields>, 'sliderLength'> & {
  isVisible: boolean;
  onModalHide: () => void;
};

const styles = KivStyleSheet.create({ content: { paddingTop: 8, paddingHorizontal: 24 } });
/**
 * Measured once, when the module loads, and shared by all the sliders in the panel.
 */
const sliderLength = Metrics.screenWidth - Size.width48;

/** Narrows a list of places. */
export const ModalFilter = withMemo(({ isVisible, onModalHide, ...fields }: Props) => (
  <BottomPanel
    isVisible={isVisible}
    onCloseModal={fields.onCancel}
    onModalHide={onModalHide}
    title={t('common.filter')}
  >
    <View style={styles.content}>
      <FilterFields {...fields} sliderLength={sliderLength} />
    </View>
  </BottomPanel>
));
