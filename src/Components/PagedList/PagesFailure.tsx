import { View } from 'react-native';

import { KeepClear } from '@/Components/KeepClear';
import { KivButton } from '@/Components/KivButton';
import { KivText } from '@/Components/KivText';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

import { styles } from './styles';

type Props = { isOffline: boolean; onRetry: () => void };

export const PagesFailure = withMemo(({ isOffline, onRetry }: Props) => (
  <View style={styles.failure} accessibilityLiveRegion="polite">
    <KivText style={styles.text}>{t(isOffline ? 'errors.network.unavailable' : 'policy.error')}</KivText>
    <KeepClear>
      <KivButton type={BUTTON_TYPE.OUTLINE_SMALL} onPress={onRetry}>
        {t('common.retry')}
      </KivButton>
    </KeepClear>
  </View>
));
