import type { StyleProp, ViewStyle } from 'react-native';

import { KivInput } from '@/Components/KivInput';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { GeneralInformationSelectors } from '@/State/GeneralInformation';
import { Size } from '@/Themes';

type CurrencyFieldProps = {
  /** The currency's id. */
  value?: string;
  onChange: (currencyId: string) => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Chooses the currency of the price beside it. */
export const CurrencyField = withMemo(({ value, onChange, containerStyle }: CurrencyFieldProps) => {
  return (
    <KivInput
      value={value}
      suggestions={useAppSelector(GeneralInformationSelectors.selectCurrencyList)}
      useI18nKey={false}
      accessibilityLabel={t('common.currency')}
      placeholder={t('common.currency')}
      rightIconProps={{ name: 'down', size: Size.width15 }}
      containerStyle={containerStyle}
      onChangeText={onChange}
    />
  );
});
