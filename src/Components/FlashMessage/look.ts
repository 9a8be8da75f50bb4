import { Colors } from '@/Themes';
import type { BannerOptions } from '@/Utils/flashMessage';

// A banner has its own light ground: its colours are the same in both schemes.
const danger = { icon: 'bansvg', color: Colors.crimson, backgroundColor: Colors.wispPink };
const info = { icon: 'info-1', color: Colors.azureRadiance, backgroundColor: Colors.solitude };

const looks: Partial<Record<string, typeof info>> = {
  danger,
  default: danger,
  success: { icon: 'tick-round', color: Colors.lima, backgroundColor: Colors.polar },
  warning: { icon: 'warning', color: Colors.sunglow, backgroundColor: Colors.orangeWhite },
};

export const getColorAndIconByType = (type: BannerOptions['type']) => looks[type] ?? info;
