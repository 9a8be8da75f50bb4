/*
 * Shows a review form under the name of a place and leaves the screen once the form reports
 * success. The place's ids come from the route and are spread into `YourReview` as props, so their
 * names must be those that the form expects.
 */
import { View } from 'react-native';

import { Header } from '@/Components/Header';
import { KivText } from '@/Components/KivText';
import { YourReview } from '@/Components/YourReview';
import { KeyboardScrollView } from '@/Device/keyboard';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { goBack, type ScreenOf } from '@/Navigation/service';
import { Colors, TEXT_TYPE } from '@/Themes';

/**
 * Only `isFocused` is asked of the navigation, so the type names nothing else.
 */
type Props = {
  navigation: { isFocused: () => boolean };
} & ScreenOf<'REVIEW_LOCATION_WITHOUT_BACKGROUND_POST'>;

const useStyles = getStylesHook({
  screen: { flex: 1, backgroundColor: Colors.white },
  page: { flexGrow: 1, paddingTop: 22, paddingBottom: 50 },
  name: { marginHorizontal: 12, marginBottom: 12, textAlign: 'center' },
});

/** Lets the user rate a place that they have just added. */
export const ReviewLocationWithoutBackgroundPost = withMemo(({ navigation, route }: Props) => {
  const { styles } = useStyles();
  // Params may be missing: then no name is shown, and the form gets no ids.
  const { locationKeyIdObject, name } = route.params ?? {};
  // The answer can come after the user has left or opened another screen; going back then would
  // close the wrong one.
  const close = () => {
    if (navigation.isFocused()) goBack();
  };
  return (
    <View style={styles.screen}>
      <Header title={t('create.location.rate.location')} />
      <KeyboardScrollView extra={30} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        {!!name && (
          <KivText type={TEXT_TYPE.HEADING_4} accessibilityRole="header" style={styles.name}>
            {name}
          </KivText>
        )}
        <YourReview hideHeader {...locationKeyIdObject} callbackSuccess={close} />
      </KeyboardScrollView>
    </View>
  );
});
