import { EmptyState } from '@/Components/EmptyState';
import { KeepClear } from '@/Components/KeepClear';
import { KivButton } from '@/Components/KivButton';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Images, TEXT_TYPE } from '@/Themes';

import { styles } from './styles';

type Props = {
  isOffline: boolean;
  onRetry: () => void;
  /** Stands below rows that are there. */
  isBelowRows?: boolean;
};

/** Says that nothing could be loaded, and tries again. */
export const PagesFailure = withMemo(({ isOffline, onRetry, isBelowRows = false }: Props) => (
  <EmptyState
    image={isBelowRows ? undefined : Images.people_no_data}
    imageStyle={styles.failurePicture}
    text={t(isOffline ? 'errors.network.unavailable' : 'policy.error')}
    textType={isBelowRows ? TEXT_TYPE.BODY_2 : TEXT_TYPE.HEADING_4}
    style={styles.failure}
    accessibilityLiveRegion="polite"
  >
    <KeepClear>
      <KivButton type={BUTTON_TYPE.OUTLINE_SMALL} onPress={onRetry}>
        {t('common.retry')}
      </KivButton>
    </KeepClear>
  </EmptyState>
));
