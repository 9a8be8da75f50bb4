import { TouchableOpacity, View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, getTextColor, Size, TEXT_TYPE } from '@/Themes';
import type { BannerOptions } from '@/Utils/flashMessage';

import { getColorAndIconByType } from './look';
import { useStyles } from './styles';

const RETRY_DELAY = 1000;

type Props = {
  message: BannerOptions;
  /** Dismisses the banner. */
  onClick: () => void;
};

/** The banner in which every passing message is shown. */
export const FlashMessage = withMemo(({ message, onClick }: Props) => {
  const { styles } = useStyles();
  const { icon, color, backgroundColor } = getColorAndIconByType(message.type);
  const textColor = { color: getTextColor(color, false) };

  const press = () => {
    onClick();
    message.onPress?.();
  };
  const act = () => {
    onClick();
    message.action?.press();
  };
  const retry = () => {
    onClick();
    setTimeout(() => message.onRetry?.(), RETRY_DELAY);
  };

  return (
    <TouchableOpacity
      activeOpacity={0.9}
      style={[styles.banner, { backgroundColor }]}
      onPress={press}
      // Around the retry button it must be no element of its own, or that one cannot be reached.
      accessible={false}
    >
      <KivIcon name={icon} size={Size.width24} color={color} style={styles.icon} />
      <View style={styles.texts} role="alert" accessibilityLiveRegion="polite" accessible>
        <KivText type={TEXT_TYPE.TITLE_1} style={textColor}>
          {message.message}
        </KivText>
        {!!message.description && (
          <KivText type={TEXT_TYPE.TIPS_1} style={[styles.description, textColor]}>
            {message.description}
          </KivText>
        )}
      </View>
      {message.type === 'default' && (
        <ButtonPreventDoubleClick style={styles.retry} onPress={retry} accessibilityLabel={t('common.retry')}>
          <KivIcon name="refresh" size={Size.width20} color={Colors.black} />
        </ButtonPreventDoubleClick>
      )}
      {!!message.action && (
        <ButtonPreventDoubleClick style={styles.action} onPress={act}>
          <KivText type={TEXT_TYPE.TITLE_1} style={{ color }}>
            {message.action.text}
          </KivText>
        </ButtonPreventDoubleClick>
      )}
    </TouchableOpacity>
  );
});
