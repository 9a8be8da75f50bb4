import { KivStyleSheet } from '@/Themes';

export const styles = KivStyleSheet.create({
  box: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center' },
  text: { width: '100%', marginTop: 15, paddingHorizontal: 10, textAlign: 'center' },
});
