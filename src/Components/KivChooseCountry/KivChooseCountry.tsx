/*
 * Draws a choice field with the flag of a country in front of its text. The logic hook works out
 * the country, the text and the press handler from the props.
 */
import { ChoiceField } from '@/Components/ChoiceField';
import { KivImage } from '@/Components/KivImage';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Size } from '@/Themes';

import { useKivChooseCountryLogic } from './KivChooseCountry.logic';
import { useStyles } from './styles';
import type { KivChooseCountryViewProps } from './types';

export const KivChooseCountryView = withMemo((props: KivChooseCountryViewProps) => {
  // Taken out so that they don't reach the field with the spread; the hook still gets them through
  // `props`.
  const { value: _value, defaultCountry: _default, onChangeValue: _onChange, ...fieldProps } = props;
  const { styles } = useStyles();
  const { state, handlers, textShow } = useKivChooseCountryLogic(props);
  // Without a country the empty object keeps this from throwing.
  const { flagPicture, flagPictureBlur } = state.value ?? {};
  return (
    <ChoiceField
      {...fieldProps}
      text={textShow}
      picture={
        state.value && <KivImage source={flagPicture} pictureBlur={flagPictureBlur} style={styles.flag} />
      }
      chevronSize={Size.width18}
      onPress={handlers.ON_CHANGE_VALUE}
    />
  );
});
