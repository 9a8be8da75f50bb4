/*
 * Puts a header above scrolling content on a plain background. Everything but children goes on to
 * Header, so a caller sets the title and the back button directly on the frame.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Header, type HeaderProps } from '@/Components/Header';
import { ScreenStatusBar } from '@/Components/ScreenStatusBar';
import { KeyboardScrollView } from '@/Device/keyboard';

import { useStyles } from './FormFrame.styles';

/**
 * onLayout is taken out, so a caller cannot pass it to Header through the frame.
 */
type Props = Omit<HeaderProps, 'onLayout'> & { children: ReactNode };

/** A plain page with a header, whose fields stay above the keyboard. */
export function FormFrame({ children, ...header }: Props) {
  const { styles, barStyle } = useStyles();
  // With "handled", a tap on a button works at once while the keyboard is open, instead of only
  // closing it.
  return (
    <View style={styles.page}>
      <ScreenStatusBar barStyle={barStyle} />
      <Header {...header} />
      <KeyboardScrollView
        extra={24}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      >
        {children}
      </KeyboardScrollView>
    </View>
  );
}
