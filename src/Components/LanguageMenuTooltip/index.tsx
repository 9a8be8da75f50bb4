import { useEffect, useRef, useState } from 'react';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { Modal } from '@/Components/Modal';
import { TouchableRipple } from '@/Components/TouchableRipple';
import { TouchableScale } from '@/Components/TouchableScale';
import { LANGUAGE } from '@/Config/language';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Images, Metrics, Size } from '@/Themes';
import { measureInFrame } from '@/Utils/measureInFrame';

import { useStyles } from './styles';

type Props = {
  /** The current language. */
  value?: string;
  onChangeLanguage: (code: LANGUAGE) => void;
  /** Of the screen that holds the menu: the pop-up closes when that screen loses the focus. */
  navigation?: { addListener: (event: 'blur', listener: () => void) => () => void };
  /** Leaves the flag alone. */
  hideLabel?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

const languages = {
  [LANGUAGE.VI]: { flag: Images.viLanguage, name: 'setting.vn', button: 'viButton' },
  [LANGUAGE.EN]: { flag: Images.enLanguage, name: 'setting.en', button: 'enButton' },
} as const;

/** The flag of the current language; a press opens the choice between the two. */
export const LanguageMenuTooltip = withMemo((props: Props) => {
  const { value, onChangeLanguage, navigation, hideLabel, labelStyle, style } = props;
  const { styles } = useStyles();
  const display = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);
  const [place, setPlace] = useState({ top: 0, right: 0 });
  const selected = languages[value === LANGUAGE.EN ? LANGUAGE.EN : LANGUAGE.VI];

  const close = () => setIsOpen(false);
  useEffect(() => navigation?.addListener('blur', () => setIsOpen(false)), [navigation]);

  const open = () => {
    if (!display.current) return;
    measureInFrame(display.current, ([, , width, height, x, y]) => {
      setPlace({ top: y + height + Size.width4, right: Metrics.screenWidth - x - width });
      setIsOpen(true);
    });
  };
  const choose = (code: LANGUAGE) => {
    try {
      onChangeLanguage(code);
    } finally {
      close();
    }
  };

  return (
    <View ref={display} collapsable={false} style={[styles.container, style]}>
      <TouchableScale
        style={styles.selectedContainer}
        onPress={open}
        accessibilityLabel={t(selected.name)}
        aria-expanded={isOpen}
      >
        {!hideLabel && <KivText style={[styles.selectedText, labelStyle]}>{t(selected.name)}</KivText>}
        <KivImage source={selected.flag} style={styles.selectedImage} />
      </TouchableScale>
      <Modal
        isVisible={isOpen}
        onBackdropPress={close}
        animationIn="fadeIn"
        animationOut="fadeOut"
        backdropColor="transparent"
      >
        <View style={[styles.popupContainer, place]}>
          {[LANGUAGE.VI, LANGUAGE.EN].map((code) => (
            <TouchableRipple
              key={code}
              style={[styles[languages[code].button], value === code && styles.activeBtn]}
              onPress={() => choose(code)}
            >
              <KivImage source={languages[code].flag} style={styles.optionImage} />
              <KivText style={styles.optionText}>{t(languages[code].name)}</KivText>
            </TouchableRipple>
          ))}
        </View>
      </Modal>
    </View>
  );
});
