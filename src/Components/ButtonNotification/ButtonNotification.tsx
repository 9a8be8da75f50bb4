import { useEffect } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { ButtonIconWithBadge } from '@/Components/ButtonIconWithBadge';
import { MAX_COUNT_NEW_NOTIFICATION } from '@/Config/notifications';
import { useColors } from '@/HOOK/useColors';
import { t } from '@/Locales';
import { push, RequireLoginService, ROUTE_NAME } from '@/Navigation/service';

type ButtonNotificationProps = {
  countNew: number;
  token?: string | null;
  getCountNew: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<TextStyle>;
};

const openNotifications = RequireLoginService.lead(() => push(ROUTE_NAME.NOTIFICATION));

export function ButtonNotification(props: ButtonNotificationProps) {
  const { countNew, token, getCountNew, containerStyle, iconStyle } = props;
  const { black } = useColors();

  useEffect(() => {
    if (token) getCountNew();
    // oxlint-disable-next-line react/exhaustive-deps -- pushes keep the count up to date from here on
  }, []);

  return (
    <ButtonIconWithBadge
      iconName="notification"
      countNew={countNew}
      maxValue={MAX_COUNT_NEW_NOTIFICATION}
      containerStyle={containerStyle}
      iconStyle={[{ color: black }, iconStyle]}
      accessibilityLabel={t('common.notification')}
      onPress={openNotifications}
    />
  );
}
