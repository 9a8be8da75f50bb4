import { FONT_TEXT } from '@/Config/fonts';
import { Colors, KivStyleSheet } from '@/Themes';

export const styles = KivStyleSheet.create({
  centred: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: Colors.white,
  },
  scroll: { flexGrow: 1, justifyContent: 'center', padding: 24, backgroundColor: Colors.white },
  picture: { width: 180, height: 180 },
  title: {
    fontFamily: FONT_TEXT.BOLD,
    fontSize: 20,
    color: Colors.black,
    textAlign: 'center',
    marginTop: 16,
  },
  description: {
    fontFamily: FONT_TEXT.MEDIUM,
    fontSize: 14,
    color: Colors.black,
    textAlign: 'center',
    marginVertical: 12,
  },
  error: { fontSize: 14, color: Colors.crimson, marginVertical: 12 },
  stack: { padding: 12, borderRadius: 8, backgroundColor: Colors.concrete },
  link: { color: Colors.azureRadiance, paddingVertical: 12, textAlign: 'center' },
  button: {
    alignSelf: 'stretch',
    minHeight: 48,
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors.azureRadiance,
    marginTop: 12,
  },
  buttonText: { fontFamily: FONT_TEXT.SEMI_BOLD, fontSize: 16, color: Colors.white, textAlign: 'center' },
});
