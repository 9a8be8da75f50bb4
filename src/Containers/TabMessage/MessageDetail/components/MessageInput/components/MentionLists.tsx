import { useEffect, useImperativeHandle, useState, type Ref } from 'react';

import { useMentionEntry, type MentionInputProps } from '@/Components/MentionInput';
import { Suggestion } from '@/Components/Suggestion';
import { useDebounced } from '@/HOOK/useDebounced';
import { withMemo } from '@/HOOK/wrappers/withMemo';

import { useStyles } from '../MessageInput.styles';

type ShowSuggest = NonNullable<MentionInputProps['onShowSuggest']>;

export type MentionListsHandle = {
  /** Called with the whole text too: whom it mentions already is left out. */
  show: (...given: [...Parameters<ShowSuggest>, text: string]) => void;
  hide: () => void;
  /** The lists go while the text field is not in use. */
  setFocused: (isFocused: boolean) => void;
};

type Props = { ref?: Ref<MentionListsHandle>; conversationCode: string };

/** Milliseconds without typing until the lists are asked for. */
const PAUSE = 300;

/** Above the bar: the members of the conversation, or the places, that fit what is typed. */
export const MentionLists = withMemo(({ ref, conversationCode }: Props) => {
  const { styles } = useStyles();
  const { inputProps, suggestion } = useMentionEntry();
  const { onShowSuggest, onHideSuggest } = inputProps;
  const [text, setText] = useState('');
  const [isFocused, setFocused] = useState(false);
  const keyword = suggestion?.valueMention ?? '';
  const [settled, setSettled] = useState('');
  const settle = useDebounced(setSettled, keyword ? PAUSE : 0);
  useEffect(() => settle(keyword), [settle, keyword]);

  useImperativeHandle(
    ref,
    () => ({
      show(type, typed, whole) {
        setText(whole);
        onShowSuggest(type, typed);
      },
      hide: onHideSuggest,
      setFocused,
    }),
    [onShowSuggest, onHideSuggest],
  );

  if (!suggestion || !isFocused || keyword.startsWith(' ')) return null;
  return (
    <Suggestion
      {...suggestion}
      valueMention={settled}
      originalValue={text}
      conversationCode={conversationCode}
      containerStyle={styles.mentions}
    />
  );
});
