import { splitText } from '@/Components/KivText/textParts';
import type { LOCATION_KEY_ID } from '@/Config/places';
import { toId } from '@/Utils/toId';

import type { Part, PartType } from './types';

/**
 * One mention as it is stored: "@[Name](userId:12)", "&[Place](whereId:31)", with the trigger, the name and
 * the id as captures. Names written long ago may hold brackets, but never a mention: "(" must not follow them.
 */
export const mentionRegEx =
  /([@&])\[(?!\])([^[\]\r\n]*(?:\[[^[\]\r\n]*\](?!\()[^[\]\r\n]*)*)\]\(((?:user|where|food|drink|stay|spa)Id:\d+)\)/;

export const isMentionPartType = (partType: { trigger?: string }) => !!partType.trigger;

/** Splits a stored text into what is shown of it. */
export const parseValue = (value: string | null | undefined, partTypes: readonly PartType[]) => {
  // A browser's text field knows no other line ends, and offsets must fit its text.
  const text = (value ?? '').replace(/\r\n?/g, '\n');
  const parts = (text ? splitText(text, [{ pattern: mentionRegEx }]) : []).map((piece): Part => {
    const [, trigger, name, id] = piece.matches ?? [];
    const partType = partTypes.find((type) => type.trigger === trigger);
    if (!partType) return { text: piece.text };
    return { text: partType.getPlainString({ name, id }), partType, data: { trigger, name, id } };
  });
  return { plainText: parts.map((part) => part.text).join(''), parts };
};

/** The place behind "whereId:31", as the screen of a place takes it; nothing for an unreadable id. */
export const getObjectLocation = (id: string): Partial<Record<LOCATION_KEY_ID, number>> => {
  const [key, digits] = id.split(':');
  const number = toId(digits);
  return number ? { [key]: number } : {};
};
