import { View } from 'react-native';

import { Header } from '@/Components/Header';
import { YourReview } from '@/Components/YourReview';
import { KeyboardScrollView } from '@/Device/keyboard';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { goBack, type ScreenOf } from '@/Navigation/service';
import { Colors } from '@/Themes';

type Props = {
  navigation: { isFocused: () => boolean };
  /** Names the place that the user has just added. */
} & ScreenOf<'REVIEW_LOCATION_WITHOUT_BACKGROUND_POST'>;

const useStyles = getStylesHook({
  screen: { flex: 1, backgroundColor: Colors.white },
  page: { flexGrow: 1, paddingTop: 22, paddingBottom: 50 },
});

/** Lets the user rate a place that they have just added. */
export const ReviewLocationWithoutBackgroundPost = withMemo(({ navigation, route }: Props) => {
  const { styles } = useStyles();
  const close = () => {
    if (navigation.isFocused()) goBack();
  };
  return (
    <View style={styles.screen}>
      <Header title={t('create.location.rate.location')} />
      <KeyboardScrollView extra={30} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <YourReview hideHeader {...route.params?.locationKeyIdObject} callbackSuccess={close} />
      </KeyboardScrollView>
    </View>
  );
});
