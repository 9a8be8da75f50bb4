import { View } from 'react-native';

import { BottomPanel } from '@/Components/modalKit/BottomPanel';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { KivStyleSheet, Metrics, Size } from '@/Themes';

import { FilterFields } from './FilterFields';
import { useModalFilterHandler } from './ModalFilter.logic';
import type { ModalFilterProps } from './types';

const styles = KivStyleSheet.create({ content: { paddingTop: 8, paddingHorizontal: 24 } });
const sliderLength = Metrics.screenWidth - Size.width48;

/** Narrows a list of places. It keeps what was applied last, so it stays mounted while it is hidden. */
export const ModalFilter = withMemo((props: ModalFilterProps) => {
  const { isVisible, onCloseModal, useDistance = true } = props;
  const { sliders, filtering, handlers } = useModalFilterHandler(props, props.ref);
  return (
    <BottomPanel
      isVisible={isVisible}
      onCloseModal={onCloseModal}
      onModalHide={handlers.ON_MODAL_HIDE}
      title={t('common.filter')}
    >
      <View style={styles.content}>
        <FilterFields
          sliders={sliders}
          sliderLength={sliderLength}
          useDistance={useDistance}
          filtering={filtering}
          onChange={handlers.ON_CHANGE}
          onReset={handlers.ON_RESET}
          onCancel={onCloseModal}
          onApply={handlers.ON_APPLY}
        />
      </View>
    </BottomPanel>
  );
});
