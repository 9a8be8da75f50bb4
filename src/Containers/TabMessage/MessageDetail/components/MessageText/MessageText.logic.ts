import { useContext, useImperativeHandle, useLayoutEffect, useMemo, useRef, useState } from 'react';
import type { View } from 'react-native';

import { useColors } from '@/HOOK/useColors';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { getFrame, ListPlaceContext } from '@/HOOK/useListPlace';
import { getMessageText } from '@/State/Message';
import { Colors } from '@/Themes';

import { getHeaderHeight } from '@/Containers/TabMessage/MessageDetail/sizes';
import type { MessageTextProps } from '@/Containers/TabMessage/MessageDetail/types';
import { getCharLimit } from './charLimit';
import { getCutRule, getParseRules } from './parseRules';

export const useMessageTextLogic = (props: MessageTextProps) => {
  const { ref, text, messageType, isOwner, initShowFullText = false, onPress, onLongPress } = props;
  const { black, azureRadiance } = useColors();
  const [showFullText, setShowFullText] = useState(initShowFullText);
  const list = useContext(ListPlaceContext);
  const box = useRef<View>(null);
  /** Where it stood when it was pressed. */
  const former = useRef<DOMRect>(undefined);
  const latest = useDataToRef({ showFullText });
  useImperativeHandle(ref, () => ({ isFullText: () => latest.current.showFullText }), [latest]);

  const message = getMessageText({ message: text, messageType });
  const limit = useMemo(() => getCharLimit({ message }), [message]);
  const isLong = message.length > limit;
  const isFolded = isLong && !showFullText;

  const color = isOwner ? Colors.white : black;
  const rules = useMemo(() => getParseRules(color, onLongPress), [color, onLongPress]);
  const parse = useMemo(
    () => (isFolded ? [...getCutRule(message, limit, rules), ...rules] : rules),
    [isFolded, message, limit, rules],
  );

  const toggle = () => {
    former.current = getFrame(box.current);
    setShowFullText(!showFullText);
  };
  useLayoutEffect(() => {
    const now = former.current && getFrame(box.current);
    if (now) list?.keepText(former.current!, now, getHeaderHeight());
    former.current = undefined;
  }, [showFullText, list]);
  return {
    isEmpty: !message.trim(),
    isLong,
    isFolded,
    box,
    shownText: isFolded ? message.slice(0, limit) : message,
    parse,
    color,
    seeMoreColor: isOwner ? Colors.white : azureRadiance,
    toggle,
    press: isLong && showFullText ? toggle : onPress,
  };
};
