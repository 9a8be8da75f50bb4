import { useImperativeHandle, useMemo, useState } from 'react';

import { useColors } from '@/HOOK/useColors';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { getMessageText } from '@/State/Message';
import { Colors } from '@/Themes';

import type { MessageTextProps } from '@/Containers/TabMessage/MessageDetail/types';
import { getCharLimit } from './charLimit';
import { getCutRule, getParseRules } from './parseRules';

export const useMessageTextLogic = (props: MessageTextProps) => {
  const { ref, text, messageType, isOwner, initShowFullText = false, onPress, onLongPress } = props;
  const { black, azureRadiance } = useColors();
  const [showFullText, setShowFullText] = useState(initShowFullText);
  /** How often the reader has folded it again. */
  const [folds, setFolds] = useState(0);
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
    setShowFullText(!showFullText);
    if (showFullText) setFolds(folds + 1);
  };
  return {
    isEmpty: !message.trim(),
    isLong,
    isFolded,
    folds,
    shownText: isFolded ? message.slice(0, limit) : message,
    parse,
    color,
    seeMoreColor: isOwner ? Colors.white : azureRadiance,
    toggle,
    press: isLong && showFullText ? toggle : onPress,
  };
};
