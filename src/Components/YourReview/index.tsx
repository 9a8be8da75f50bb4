import { View } from 'react-native';

import { AvatarBeta } from '@/Components/AvatarBeta';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { FORMAT_DATE_TO_SHOW_LONG } from '@/Constants/dateFormats';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { ProfileSelectors, type StoredMedia } from '@/State/Profile';
import { Images, TEXT_TYPE } from '@/Themes';
import { formatToday } from '@/Utils/dates';

import { ReviewForm } from './ReviewForm';
import { useStyles } from './styles';
import type { YourReviewProps } from './types';

const Guest = () => {
  const { styles } = useStyles();
  return (
    <View style={styles.guest}>
      <View style={styles.badge}>
        <KivImage source={Images.avatarDefault} resizeMode="contain" style={styles.badgePicture} />
      </View>
      <KivText type={TEXT_TYPE.TITLE_1}>{t('common.you.do.not.login')}</KivText>
    </View>
  );
};

const Writer = () => {
  const { styles, dynamicColors } = useStyles();
  const user = useAppSelector(ProfileSelectors.selectCurrentUser);
  const picture = (user?.avatar || undefined) as StoredMedia | undefined;
  return (
    <View style={styles.writer}>
      <AvatarBeta source={picture?.urlOptimize} urlBlur={picture?.urlBlur} />
      <View style={styles.writerTexts}>
        <KivText type={TEXT_TYPE.TITLE_1} numberOfLines={2}>
          {user?.name}
        </KivText>
        <KivText type={TEXT_TYPE.TIPS_2} color={dynamicColors.gray}>
          {formatToday(FORMAT_DATE_TO_SHOW_LONG())}
        </KivText>
      </View>
    </View>
  );
};

/** Where the user rates a place and says something of it. */
export const YourReview = withMemo((props: YourReviewProps) => {
  const { hideHeader = false } = props;
  const { styles } = useStyles();
  const isSignedIn = useAppSelector(ProfileSelectors.selectLogged);
  return (
    <View style={styles.box}>
      {!hideHeader && (
        <KivText type={TEXT_TYPE.HEADING_4} accessibilityRole="header" style={styles.title}>
          {t('location.your.review')}
        </KivText>
      )}
      {!isSignedIn && <Guest />}
      {isSignedIn && !hideHeader && <Writer />}
      {isSignedIn && <ReviewForm {...props} />}
    </View>
  );
});
