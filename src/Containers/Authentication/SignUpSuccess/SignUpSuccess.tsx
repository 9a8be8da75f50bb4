/*
 * Tells the user that the account was made and offers a button to start. The view holds no state:
 * the press goes to ON_START_USE_APP from useSignUpSuccessLogic, which picks the next step from
 * the route params.
 */
import { Image } from 'expo-image';
import { View } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { ScreenStatusBar } from '@/Components/ScreenStatusBar';
import { VersionText } from '@/Components/VersionText';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Images, TEXT_TYPE } from '@/Themes';

import { useSignUpSuccessLogic, type Props } from './SignUpSuccess.logic';
import { useStyles } from './SignUpSuccess.styles';

export const SignUpSuccess = withMemo((props: Props) => {
  const { styles } = useStyles();
  const { handlers } = useSignUpSuccessLogic(props);
  // Shared by both lines of text so that they look alike. Only the first is also given the header
  // role, so a screen reader meets one heading here.
  const heading = { type: TEXT_TYPE.HEADING_2, color: Colors.white, style: styles.centred };
  // The order of the children is the order of painting: the blurred picture, the veil that darkens
  // it, then the column. Moving the veil below the column would darken the text and the button
  // too.
  return (
    <View style={styles.screen}>
      <ScreenStatusBar barStyle="light-content" />
      <Image source={Images.background} alt="" accessibilityLabel="" blurRadius={10} style={styles.picture} />
      <View style={styles.veil} />
      <View style={styles.column}>
        <KivText {...heading} accessibilityRole="header">
          {t('common.sign.up.successfully')}
        </KivText>
        <KivImage source={Images.timeToTravel} resizeMode="contain" style={styles.illustration} />
        <KivText {...heading}>{t('common.just.tavuro.up.with.us')}</KivText>
        <KivButton type={BUTTON_TYPE.SOLID} style={styles.start} onPress={handlers.ON_START_USE_APP}>
          {t('common.start')}
        </KivButton>
      </View>
      <VersionText />
    </View>
  );
});
