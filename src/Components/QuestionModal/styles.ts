import { dialogBox } from '@/Components/modalKit/dialogBox';
import { getStylesHook } from '@/HOOK/getStylesHook';

const text = { textAlign: 'center', marginBottom: 20, lineHeight: 20 } as const;

export const useStyles = getStylesHook({
  card: dialogBox,
  question: text,
  description: text,
  picture: { width: 80, height: 80, marginBottom: 20 },
});
