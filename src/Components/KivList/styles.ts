/*
 * Gives the spinner under the last row its room.
 */
import { Colors, KivStyleSheet } from '@/Themes';

export const styles = KivStyleSheet.create({
  footer: { position: 'relative', paddingVertical: 20, backgroundColor: Colors.transparent },
});
