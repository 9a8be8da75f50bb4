import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors } from '@/Themes';

const text = { textAlign: 'center', marginBottom: 20, lineHeight: 20 } as const;

export const useStyles = getStylesHook({
  card: {
    width: '80%',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 20,
    paddingHorizontal: 15,
    borderRadius: 15,
    backgroundColor: Colors.white,
    dark: {
      _shadowColor: Colors.white,
      shadowOffset: { width: 0, height: 0 },
      shadowOpacity: 0.25,
      shadowRadius: 2.5,
      elevation: 2,
    },
  },
  question: text,
  description: text,
  picture: { width: 80, height: 80, marginBottom: 20 },
  button: { width: 85, marginHorizontal: 7, shadowOpacity: 0, elevation: 0 },
});
