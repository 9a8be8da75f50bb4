/*
 * Styles for the head of the conversation menu and its round buttons. The buttons have a fixed
 * width, so a long label does not push its neighbour aside.
 */
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Styles } from '@/Themes';

export const useStyles = getStylesHook({
  name: { minHeight: 20, marginTop: 10, marginHorizontal: 12 },
  nameText: { textAlign: 'center' },
  count: { marginTop: 4 },
  buttons: { flexDirection: 'row', marginTop: 14, marginBottom: 10 },
  button: { width: 110, alignItems: 'center', rowGap: 6 },
  circle: { ...Styles.circle(44), ...Styles.contentCenter, backgroundColor: Colors.azureRadiance01 },
  label: { textAlign: 'center' },
});
