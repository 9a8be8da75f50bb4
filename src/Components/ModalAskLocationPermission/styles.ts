/*
 * Lays out the location question in the shared dialog box, with the declining button drawn without
 * a border.
 */
import { dialogBox } from '@/Components/modalKit/dialogBox';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Metrics, Size } from '@/Themes';

export const useStyles = getStylesHook({
  box: dialogBox,
  title: { textAlign: 'center' },
  picture: { width: 80, height: 80, marginVertical: 16 },
  button: { _width: Metrics.screenWidth - Size.width140 },
  quiet: { borderWidth: 0, marginTop: 4 },
});
