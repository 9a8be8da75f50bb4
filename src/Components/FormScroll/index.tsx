import { useEffect, useRef, useState } from 'react';
import type { ScrollView, View } from 'react-native';

import { KeyboardScrollView } from '@/Device/keyboard';
import type { KeyboardScrollViewProps } from '@/Device/keyboard/types';
import { useFormLock } from '@/HOOK/useFormLock';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Metrics, Size } from '@/Themes';
import { measureInFrame } from '@/Utils/measureInFrame';

import { FormMessages } from './messages';

type Props = Omit<KeyboardScrollViewProps, 'ref' | 'onScroll'> & {
  form: { isSubmitting: boolean; refusals: number };
};

const measure = (view: View) =>
  new Promise<number>((tell) => measureInFrame(view, ([, , , , , top]) => tell(top)));

/** The fields of a long form. When it cannot be sent, the first field that is wrong comes into view. */
export const FormScroll = withMemo(({ form: { isSubmitting, refusals }, ...props }: Props) => {
  const scrollView = useRef<ScrollView>(null);
  const offset = useRef(0);
  const [messages] = useState(() => new Set<View>());

  useEffect(() => {
    if (refusals === 0) return;
    void Promise.all([...messages].map(measure)).then((tops) => {
      const [first, top] = [Math.min(...tops), Metrics.headerHeight + Size.width100];
      const isSeen = first > top && first < Metrics.screenHeight / 2;
      if (Number.isFinite(first) && !isSeen)
        scrollView.current?.scrollTo({ y: Math.max(0, offset.current + first - top) });
    });
  }, [refusals, messages]);
  const pointerEvents = useFormLock(isSubmitting);

  return (
    <FormMessages value={messages}>
      <KeyboardScrollView
        extra={30}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        pointerEvents={pointerEvents}
        {...props}
        ref={scrollView}
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.y;
        }}
      />
    </FormMessages>
  );
});
