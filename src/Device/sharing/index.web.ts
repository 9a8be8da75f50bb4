import { dev } from '../dev';
import type { Sharing } from './types';

async function copy(text: string): Promise<boolean> {
  dev.record('sharing', 'copy', text);
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    return false;
  }
}

export const sharing: Sharing = {
  copy,
  async share(text) {
    dev.record('sharing', 'share', text);
    // Few desktop browsers can share; there the text goes to the clipboard.
    if (!navigator.share) return copy(text);
    try {
      await navigator.share({ text });
      return true;
    } catch {
      return false;
    }
  },
};
