import { KivStyleSheet } from '@/Themes';

export const styles = KivStyleSheet.create({
  row: { flexDirection: 'row', flexGrow: 1, paddingHorizontal: 6 },
  column: { flexGrow: 1, flexShrink: 1, flexBasis: 1 },
  item: { paddingHorizontal: 6, marginBottom: 20 },
});
