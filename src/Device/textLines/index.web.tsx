import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import type { Text } from 'react-native';
import { PressText } from '../pressText';
import { readLines } from './readLines';
import type { TextWithLinesProps } from './types';

export function TextWithLines({ ref, onLines, ...props }: TextWithLinesProps) {
  const text = useRef<Text>(null);
  const latest = useRef({ onLines, most: props.numberOfLines });
  const reported = useRef('');
  useImperativeHandle(ref, () => text.current as Text, []);

  const [report] = useState(() => () => {
    const { onLines: tell, most } = latest.current;
    if (!text.current || !tell) return;
    const lines = readLines(text.current as unknown as HTMLElement, most);
    const key = JSON.stringify(lines);
    if (key === reported.current) return;
    reported.current = key;
    tell(lines);
  });
  useEffect(() => {
    latest.current = { onLines, most: props.numberOfLines };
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
