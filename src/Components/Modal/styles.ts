/*
 * Lays out a modal: one style covers the whole parent, another centres its content.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  fill: StyleSheet.absoluteFill,
  content: { flex: 1, margin: 0, justifyContent: 'center', alignItems: 'center' },
  swiped: { flex: 1 },
});
