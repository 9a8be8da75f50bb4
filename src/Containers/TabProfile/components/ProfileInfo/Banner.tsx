import { View } from 'react-native';

import { ButtonIconWithBadge } from '@/Components/ButtonIconWithBadge';
import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { Header } from '@/Components/Header';
import { KivImage } from '@/Components/KivImage';
import { Loading } from '@/Components/Loading';
import { MAX_COUNT_NEW_NOTIFICATION } from '@/Config/notifications';
import { IS_IOS } from '@/Constants/platform';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, RequireLoginService, ROUTE_NAME } from '@/Navigation/service';
import { NotificationSelectors } from '@/State/Notification';
import { ProfileSelectors, type StoredMedia } from '@/State/Profile';
import { Colors } from '@/Themes';

import type { ProfileInfoProps } from '.';
import { isTavuroUser } from './isTavuroUser';
import { useStyles } from './styles';

type Props = Pick<ProfileInfoProps, 'userId' | 'isNotAvailable' | 'isGoBack' | 'onPressBanner'> & {
  isOwner: boolean;
};

const openNotifications = () => push(ROUTE_NAME.NOTIFICATION);

/** The cover, with the buttons of the screen over it. */
export const Banner = withMemo(({ userId, isNotAvailable, isGoBack, isOwner, onPressBanner }: Props) => {
  const { styles } = useStyles();
  const cover = useAppSelector(ProfileSelectors.selectUserCoverById(userId)) as StoredMedia | undefined;
  const isUpdating = useAppSelector(ProfileSelectors.selectLoadingUpdateCover) && isOwner;
  const countNew = useAppSelector(NotificationSelectors.selectCountNew);
  const openMenu = RequireLoginService.lead(() => push(ROUTE_NAME.PROFILE_MENU, { userId }));
  const icon = { iconStyle: styles.icon, buttonStyle: styles.roundButton, badgeStyle: styles.badge };

  return (
    <View style={[styles.banner, !cover && styles.ground, isNotAvailable && styles.bannerClosed]}>
      {!isNotAvailable && (
        <ButtonPreventDoubleClick
          ignoreHitSlop
          activeOpacity={0.95}
          disabled={isUpdating || (!isOwner && !cover)}
          style={styles.cover}
          accessibilityLabel={t(isOwner ? 'user.change.cover' : 'user.view.cover.lower')}
          onPress={onPressBanner}
        >
          {!IS_IOS && !!cover && (
            <KivImage source={cover.urlOptimize} pictureBlur={cover.urlBlur} style={styles.cover} />
          )}
        </ButtonPreventDoubleClick>
      )}
      <Header
        backgroundColor={Colors.transparent}
        showGoBack={isGoBack || !isOwner}
        fillColorIcon={Colors.white}
        buttonBackContainerStyle={styles.roundButton}
        containerStyle={styles.bar}
        containerRightStyle={styles.barEnd}
        RightComponent={
          !isNotAvailable &&
          !isTavuroUser(userId) && (
            <>
              {isOwner && (
                <ButtonIconWithBadge
                  {...icon}
                  iconName="notification"
                  countNew={countNew}
                  maxValue={MAX_COUNT_NEW_NOTIFICATION}
                  accessibilityLabel={t('common.notification')}
                  onPress={openNotifications}
                />
              )}
              <ButtonIconWithBadge
                {...icon}
                iconName="outline-menu"
                accessibilityLabel={t('common.menu')}
                onPress={() => void openMenu()}
              />
            </>
          )
        }
      />
      <Loading isLoading={isUpdating} color={Colors.white} />
    </View>
  );
});
