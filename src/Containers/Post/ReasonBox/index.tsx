import { useMemo } from 'react';
import { ScrollView, View } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { KivText, textStyle } from '@/Components/KivText';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { goBack } from '@/Navigation/service';
import { KivStyleSheet, TEXT_TYPE } from '@/Themes';
import { createRegex } from '@/Utils/wording';

import { useStyles } from './styles';

export { useStyles } from './styles';

type Props = {
  route: {
    params: {
      /** Already translated. */
      content: string;
      /** What the notice is about; it stands out in the text, and without it nothing does. */
      name?: string;
      reason?: string;
    };
  };
};

const { reasonStyle } = KivStyleSheet.create({ reasonStyle: textStyle[TEXT_TYPE.BUTTON_2] });
const close = () => goBack();

/** Tells why something of the user's was refused or blocked. */
export const ShareStatistic = withMemo(({ route: { params } }: Props) => {
  const { styles, dynamicColors } = useStyles();
  const { content, name, reason } = params;
  const { azureRadiance } = dynamicColors;

  const highlights = useMemo(() => {
    if (!name) return [];
    const found = [{ pattern: createRegex(name), style: { color: azureRadiance } }];
    return reason ? [...found, { pattern: createRegex(reason), style: reasonStyle }] : found;
  }, [name, reason, azureRadiance]);

  return (
    <View style={styles.screen}>
      <View style={styles.box} accessibilityViewIsModal>
        <ScrollView style={styles.scroll} showsVerticalScrollIndicator={false}>
          <KivText parse={highlights}>{content}</KivText>
        </ScrollView>
        <KivButton
          type={BUTTON_TYPE.OUTLINE_SMALL}
          color={dynamicColors.white}
          textColor={azureRadiance}
          style={styles.button}
          onPress={close}
        >
          {t('common.close')}
        </KivButton>
      </View>
    </View>
  );
});

export default ShareStatistic;
