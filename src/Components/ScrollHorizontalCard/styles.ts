import { KivStyleSheet, Metrics } from '@/Themes';

export const CARD_WIDTH = Metrics.screenWidth * 0.7;

export const styles = KivStyleSheet.create({
  content: { paddingLeft: 12, paddingTop: 4 },
  // With a border, even one of 0, the frame is a view of its own on phones: what slides in keeps its place there.
  card: { _width: CARD_WIDTH, marginRight: 12, borderWidth: 0 },
});
