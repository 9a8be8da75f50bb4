import { useEffect, useImperativeHandle, useRef } from 'react';
import type { Text } from 'react-native';
import { PressText } from '../pressText';
import { readLines } from './readLines';
import type { TextWithLinesProps } from './types';

export function TextWithLines({ ref, onLines, ...props }: TextWithLinesProps) {
  const text = useRef<Text>(null);
  const listener = useRef(onLines);
  const reported = useRef('');
  useImperativeHandle(ref, () => text.current as Text, []);

  const report = useRef(() => {
    if (!text.current) return;
    const lines = readLines(text.current as unknown as HTMLElement);
    const key = JSON.stringify(lines);
    if (key === reported.current) return;
    reported.current = key;
    listener.current(lines);
  });
  useEffect(() => {
    listener.current = onLines;
    report.current();
  });
  useEffect(() => {
    const observer = new ResizeObserver(() => report.current());
    observer.observe(text.current as unknown as HTMLElement);
    void document.fonts.ready.then(() => report.current());
    return () => observer.disconnect();
  }, []);
  return <PressText ref={text} {...props} />;
}
