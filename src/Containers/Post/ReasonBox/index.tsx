/*
 * Shows a text in a centred box over the screen, with a button that goes back. All of it comes
 * from the route's params: `content` is the text, and `name` and `reason` are parts to be set off
 * within it by the patterns given to `KivText`.
 */
import { useMemo } from 'react';
import { ScrollView, View } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { KivText, textStyle } from '@/Components/KivText';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { goBack, type ScreenOf } from '@/Navigation/service';
import { Colors, getTextColor, KivStyleSheet, Size, TEXT_TYPE } from '@/Themes';
import { createRegex } from '@/Utils/wording';

import { useStyles } from './styles';

type Props = ScreenOf<'REASON_BOX'>;

const { reasonStyle } = KivStyleSheet.create({ reasonStyle: textStyle[TEXT_TYPE.BUTTON_2] });
/**
 * Drops the press event, which would otherwise reach `goBack` as an argument.
 */
const close = () => goBack();

/** Tells why something of the user's was refused or blocked. */
const ReasonBox = withMemo(({ route: { params } }: Props) => {
  const { styles, dynamicColors, isDarkMode } = useStyles();
  const { content, name, reason } = params;

  // Memoised because the patterns are built anew on each run; the scheme is a dependency since the
  // colour of the name follows it.
  const highlights = useMemo(() => {
    // Without a name nothing is set off, not even a given reason.
    if (!name) return [];
    // The accent colour of the dark scheme is that of its texts.
    const nameStyle = { color: getTextColor(Colors.azureRadiance, isDarkMode) };
    const found = [{ pattern: createRegex(name), style: nameStyle }];
    // The name's pattern stands first, and the reason's is added only if there is one.
    return reason ? [...found, { pattern: createRegex(reason), style: reasonStyle }] : found;
  }, [name, reason, isDarkMode]);

  return (
    <View style={styles.screen}>
      <View style={styles.box} accessibilityViewIsModal>
        <ScrollView style={styles.scroll} showsVerticalScrollIndicator={false}>
          <KivText lineHeight={Size.width22} parse={highlights}>
            {content}
          </KivText>
        </ScrollView>
        <KivButton
          type={BUTTON_TYPE.OUTLINE_SMALL}
          color={dynamicColors.white}
          textColor={dynamicColors.azureRadiance}
          style={styles.button}
          onPress={close}
        >
          {t('common.close')}
        </KivButton>
      </View>
    </View>
  );
});

export default ReasonBox;
