/*
 * Shows an error text with a button that calls onRetry.
 */
import { View } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { KivText } from '@/Components/KivText';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { useAppSelector } from '@/HOOK/useAppStore';
import { t } from '@/Locales';
import { LanguageSelectors } from '@/State/Language';

import { useStyles } from './styles';

export const FeedFailure = ({ onRetry }: { onRetry: () => void }) => {
  const { styles } = useStyles();
  // The value is not used, only the subscription: a change of language renders this again, and t()
  // then gives the new texts even if the parent passes nothing new.
  useAppSelector(LanguageSelectors.selectLanguage);
  return (
    <View style={styles.failure}>
      <KivText>{t('policy.error')}</KivText>
      <KivButton type={BUTTON_TYPE.OUTLINE_SMALL} onPress={onRetry}>
        {t('common.retry')}
      </KivButton>
    </View>
  );
};
