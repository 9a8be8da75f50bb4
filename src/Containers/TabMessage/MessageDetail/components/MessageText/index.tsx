import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivText, textStyle } from '@/Components/KivText';
import { ParsedParts } from '@/Components/KivText/ParsedParts';
import { FONT_TEXT } from '@/Config/fonts';
import { PressText } from '@/Device/pressText';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Size, TEXT_TYPE } from '@/Themes';

import { MAX_MESSAGE_WIDTH } from '@/Containers/TabMessage/MessageDetail/sizes';
import type { MessageTextProps } from '@/Containers/TabMessage/MessageDetail/types';
import { useMessageTextLogic } from './MessageText.logic';

const OWN_BUBBLE = {
  colors: [Colors.azureRadiance, Colors.azureRadiance, '#5162FE'],
  locations: [0.1, 0.25, 0.95],
  start: { x: 0.4, y: 0 },
  end: { x: 0.6, y: 1 },
} as const;

const useStyles = getStylesHook({
  // In a browser a word without end would push it out of the screen.
  button: { _maxWidth: MAX_MESSAGE_WIDTH },
  bubble: { paddingHorizontal: 12, paddingVertical: 6, borderRadius: 6, overflow: 'hidden' },
  ofOther: {
    backgroundColor: Colors.white,
    dark: { backgroundColor: Colors.quickSilver, borderWidth: 0.5, borderColor: Colors.gray },
  },
  seeMore: { ...textStyle[TEXT_TYPE.BODY_2], fontFamily: FONT_TEXT.ITALIC },
});

/** What somebody wrote. A long text is folded. */
export const MessageText = withMemo((props: MessageTextProps) => {
  const { styles } = useStyles();
  const { isOwner, containerStyle, onLongPress } = props;
  const logic = useMessageTextLogic(props);
  if (logic.isEmpty) return null;

  const words = (
    <KivText type={TEXT_TYPE.BODY_1} color={logic.color} lineHeight={Size.width23}>
      <ParsedParts text={logic.shownText} parse={logic.parse} />
      {logic.isFolded && (
        <>
          {'... '}
          <PressText
            allowFontScaling={false}
            accessibilityRole="link"
            suppressHighlighting
            style={[styles.seeMore, { color: logic.seeMoreColor }]}
            onPress={logic.toggle}
          >
            {t('common.see.more')}
          </PressText>
        </>
      )}
    </KivText>
  );
  const text = logic.isLong ? <View ref={logic.box}>{words}</View> : words;
  return (
    // The links inside are what a screen reader presses.
    <ButtonPreventDoubleClick
      accessibilityRole="none"
      ignoreHitSlop
      style={styles.button}
      onPress={logic.press}
      onLongPress={onLongPress}
    >
      {isOwner ? (
        <LinearGradient {...OWN_BUBBLE} style={[styles.bubble, containerStyle]}>
          {text}
        </LinearGradient>
      ) : (
        <View style={[styles.bubble, styles.ofOther, containerStyle]}>{text}</View>
      )}
    </ButtonPreventDoubleClick>
  );
});
