import { textStyle } from '@/Components/KivText';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics, Size, TEXT_TYPE } from '@/Themes';

export const useStyles = getStylesHook({
  panel: {
    _width: Metrics.screenWidth - Size.width80,
    alignItems: 'center',
    paddingHorizontal: 12,
    paddingVertical: 20,
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
  title: { textAlign: 'center' },
  field: { alignSelf: 'stretch', marginVertical: 15 },
  inputRow: {
    borderRadius: 20,
    borderColor: Colors.transparent,
    backgroundColor: Colors.concrete,
    dark: { backgroundColor: Colors.tundora },
  },
  input: { ...textStyle[TEXT_TYPE.BODY_2], height: 'auto', paddingVertical: 10 },
  buttons: { alignSelf: 'stretch' },
  button: { flex: 1, elevation: 0, shadowOpacity: 0 },
  cancel: { marginEnd: 8 },
  submit: { marginStart: 8 },
});
