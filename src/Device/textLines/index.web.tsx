import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { Text } from 'react-native';
import { PressText } from '../pressText';
import { countLines, readLines } from './readLines';
import type { TextWithLinesProps } from './types';

export function TextWithLines({ ref, onLines, onLineCount, ...props }: TextWithLinesProps) {
  const text = useRef<Text>(null);
  const latest = useRef({ onLines, onLineCount, most: props.numberOfLines });
  const reported = useRef('');
  useImperativeHandle(ref, () => text.current as Text, []);

  const [report] = useState(() => () => {
    const { onLines: tell, onLineCount: tellCount, most } = latest.current;
    const element = text.current as HTMLElement | null;
    if (!element) return;
    tellCount?.(countLines(element, most));
    if (!tell) return;
    const lines = readLines(element, most);
    const key = JSON.stringify(lines);
    if (key === reported.current) return;
    reported.current = key;
    tell(lines);
  });
  useEffect(() => {
    latest.current = { onLines, onLineCount, most: props.numberOfLines };
    report();
  });
  useEffect(() => {
    const observer = new ResizeObserver(report);
    observer.observe(text.current as unknown as HTMLElement);
    if (document.fonts.status !== 'loaded') void document.fonts.ready.then(report);
    return () => observer.disconnect();
  }, [report]);
  return <PressText ref={text} {...props} />;
}
