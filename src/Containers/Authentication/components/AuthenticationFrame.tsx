import type { ReactNode } from 'react';
import { ActivityIndicator, View } from 'react-native';

import { Header, type HeaderProps } from '@/Components/Header';
import { KivImage } from '@/Components/KivImage';
import { ScreenStatusBar } from '@/Components/ScreenStatusBar';
import { KeyboardScrollView } from '@/Device/keyboard';
import { Colors, Images } from '@/Themes';

import { textShade } from './onPicture';
import { useStyles } from './styles';

type Props = Pick<HeaderProps, 'title' | 'iconBack' | 'onGoBack' | 'RightComponent'> & {
  /** Covers the content while a request is on its way; going back stays possible. */
  isBusy: boolean;
  /** Otherwise the content begins at the top. */
  isAtBottom?: boolean;
  children: ReactNode;
};

/** The landscape behind the screens of signing in and up, with their header and scrolling content. */
export function AuthenticationFrame({ isBusy, isAtBottom, children, ...header }: Props) {
  const { styles } = useStyles();
  return (
    <View style={styles.screen}>
      <ScreenStatusBar barStyle="light-content" />
      <KivImage source={Images.background} style={styles.picture} />
      <View style={styles.veil} />
      <Header {...header} titleColor={Colors.white} titleStyle={textShade} backgroundColor="" />
      <KeyboardScrollView
        style={styles.scroll}
        contentContainerStyle={[styles.content, isAtBottom && styles.contentAtBottom]}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        bounces={false}
      >
        {children}
        <View style={styles.systemBar} />
      </KeyboardScrollView>
      {isBusy && (
        <View style={styles.busy}>
          <ActivityIndicator size="small" color={Colors.white} style={styles.spinner} />
        </View>
      )}
    </View>
  );
}
