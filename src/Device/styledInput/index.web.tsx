import { useEffect, useRef } from 'react';
import { StyleSheet, Text, TextInput, View, type TextInputScrollEvent, type TextStyle } from 'react-native';
import type { StyledInputProps } from './types';

export { KeepFocus } from './KeepFocus';

// These place the input among its neighbours; everything else shapes both texts alike.
const PLACING = [
  'flex',
  'flexGrow',
  'flexShrink',
  'flexBasis',
  'alignSelf',
  'margin',
  'marginTop',
  'marginBottom',
  'marginLeft',
  'marginRight',
  'marginHorizontal',
  'marginVertical',
] as const;

function splitStyle(style: TextStyle = {}) {
  const placing: Record<string, unknown> = {};
  const text: Record<string, unknown> = { ...style };
  for (const key of PLACING) {
    if (style[key] !== undefined) placing[key] = style[key];
    delete text[key];
  }
  return { placing, text: text as TextStyle };
}

/** A text area shows plain text only, so it lies, with clear letters, over a coloured copy that gives the height. */
export function StyledInput({ children, style, onScroll, ...props }: StyledInputProps) {
  const box = useRef<View>(null);
  const copy = useRef<Text>(null);
  const { placing, text } = splitStyle(StyleSheet.flatten(style));
  const latest = useRef(onScroll);
  useEffect(() => {
    latest.current = onScroll;
  });
  useEffect(() => {
    const element = box.current as unknown as HTMLElement;
    const follow = ({ target }: Event) => {
      const { scrollLeft: x, scrollTop: y } = target as HTMLElement;
      (copy.current as unknown as HTMLElement).scrollTop = y;
      // The browser's own event does not say how far.
      latest.current?.({ nativeEvent: { contentOffset: { x, y } } } as TextInputScrollEvent);
    };
    // Scrolling does not bubble, but can be caught on its way down.
    element.addEventListener('scroll', follow, true);
    return () => element.removeEventListener('scroll', follow, true);
  }, []);
  return (
    <View ref={box} style={placing}>
      <Text ref={copy} aria-hidden style={[text, styles.copy]}>
        {/* The text area shows the placeholder itself, which may need several lines. */}
        {props.value ? children : <Text style={styles.hidden}>{props.placeholder}</Text>}
        {/* Gives an empty last line its height. */}
        {'\u200b'}
      </Text>
      <TextInput
        multiline
        {...props}
        style={[text, styles.input, { caretColor: text.color ?? 'black' } as TextStyle]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  copy: { overflow: 'hidden' },
  hidden: { opacity: 0 },
  input: {
    ...StyleSheet.absoluteFill,
    width: '100%',
    height: '100%',
    color: 'transparent',
    backgroundColor: 'transparent',
    borderColor: 'transparent',
    // The width alone is not heeded.
    outlineWidth: 0,
    outlineStyle: 'solid',
    // A scroll bar takes room, and the lines of the two texts would break in different places.
    ...({ scrollbarWidth: 'none' } as TextStyle),
  },
});
