import { useRef } from 'react';

import type { TextLine } from '@/Device/textLines/types';
import { MENTION_TYPE } from '@/Config/posts';
import { partTypes } from '@/Constants/mentions';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { getKeyLocation, type PlaceIds } from '@/State/Location';

import { lineOfCursor } from './lineOfCursor';
import type { TypedMention } from './types';

type Place = { top: number; maxHeight: number };
type Options = {
  /**
   * Where the list of suggestions stands, given the top of the cursor's line within the text. Without it the
   * list stands where it is drawn.
   */
  findPlace?: (lineTop: number) => Place;
};

type State = { type?: MENTION_TYPE; typed?: TypedMention; containerStyle?: Place };

type PlaceChoice = PlaceIds & { name?: string | null };
type UserChoice = { id: number; name?: string | null };

/**
 * For the owner of a text in which people and places can be mentioned. `inputProps` belong to the
 * `MentionInput`; while a name is being typed, `suggestion` holds what the list of suggestions needs. With
 * `findPlace`, `onTextLayout` belongs to a hidden `MentionText` of the same text in the look of the input.
 */
export const useMentionEntry = ({ findPlace }: Options = {}) => {
  const [state, setState] = useMergingState<State>({});
  const data = useDataToRef({ ...state, findPlace });
  const text = useRef({ lines: [] as readonly TextLine[], lineTop: 0 });

  /** Moves the list only when the cursor has gone to another line. */
  const follow = (typed: TypedMention, isNew: boolean) => {
    const lineTop = lineOfCursor(text.current.lines, typed.cursor);
    if (!isNew && lineTop === text.current.lineTop) return;
    text.current.lineTop = lineTop;
    setState({ containerStyle: data.current.findPlace?.(lineTop) });
  };

  const { onShowSuggest, onHideSuggest, onTextLayout, ON_SUGGESTION_PRESS } = useHandlers({
    onShowSuggest(type: MENTION_TYPE, typed: TypedMention) {
      follow(typed, !data.current.typed);
      setState({ type, typed });
    },
    onHideSuggest: () => setState({ typed: undefined }),
    onTextLayout({ nativeEvent: { lines } }: { nativeEvent: { lines: TextLine[] } }) {
      text.current.lines = lines;
      if (data.current.typed) follow(data.current.typed, false);
    },
    ON_SUGGESTION_PRESS(type: MENTION_TYPE, location?: PlaceChoice, user?: UserChoice) {
      const { choose } = data.current.typed ?? {};
      const { key } = getKeyLocation(location);
      const { id, name } =
        type === MENTION_TYPE.USER ? { ...user } : { ...location, id: location?.[`${key}Id`] };
      choose?.({ id: String(id), name: name ?? '' }, type === MENTION_TYPE.USER ? type : key);
    },
  });

  return {
    inputProps: { partTypes, onShowSuggest, onHideSuggest },
    onTextLayout,
    suggestion: state.typed && {
      mentionType: state.type,
      valueMention: state.typed.keyword,
      containerStyle: state.containerStyle,
      ON_SUGGESTION_PRESS,
    },
  };
};
