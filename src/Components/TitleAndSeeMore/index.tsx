/*
 * Draws a section's title with an optional button beside it and an optional description below. The
 * texts and the press handler come from the owner; only the button's label is looked up here.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { KivText } from '@/Components/KivText';
import { Row } from '@/Components/Row';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { TEXT_TYPE } from '@/Themes';
import { capitalizeWords } from '@/Utils/textFormat';

import { useStyles } from './styles';

type TitleAndSeeMoreProps = {
  title?: string;
  titleType?: TEXT_TYPE;
  /** Shows the button. */
  seeMore?: boolean;
  /**
   * Has no say in whether the button is shown: that hangs on `seeMore` alone, so set both
   * together.
   */
  onPressSeeMore?: () => void;
  /**
   * Null and an empty string both leave the line out, along with its top margin.
   */
  description?: string | null;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The head of a section. */
export const TitleAndSeeMore = withMemo((props: TitleAndSeeMoreProps) => {
  const { title, titleType = TEXT_TYPE.HEADING_3, seeMore, onPressSeeMore } = props;
  const { description, containerStyle } = props;
  const { styles } = useStyles();
  // A missing title becomes an empty string before its words are capitalized, so the header is
  // still rendered and the button keeps its place. A long title is cut after two lines.
  return (
    <View style={containerStyle}>
      <Row style={styles.row}>
        <KivText type={titleType} numberOfLines={2} accessibilityRole="header" style={styles.title}>
          {/* The system's own way differs from phone to phone. */}
          {capitalizeWords(title ?? '')}
        </KivText>
        {seeMore && (
          <KivButton
            type={BUTTON_TYPE.ONLY_TEXT_SMALL}
            style={styles.more}
            textStyle={styles.moreText}
            onPress={onPressSeeMore}
          >
            {t('common.see.more')}
          </KivButton>
        )}
      </Row>
      {!!description && (
        <KivText type={TEXT_TYPE.TIPS_1} style={styles.description}>
          {description}
        </KivText>
      )}
    </View>
  );
});
