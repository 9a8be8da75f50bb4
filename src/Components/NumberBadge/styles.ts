import { IS_ANDROID, IS_IOS } from '@/Constants/platform';
import { Colors, KivStyleSheet } from '@/Themes';

export const styles = KivStyleSheet.create({
  container: {
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.sunsetOrange,
    borderWidth: 1,
    _borderColor: Colors.white,
  },
  text: { ...(IS_IOS && { marginTop: 2, marginStart: 1 }), ...(IS_ANDROID && { marginTop: -2 }) },
});
