/*
 * Hands out the gesture ref that the stack provides by context.
 */
import { GestureHandlerRefContext } from '@react-navigation/stack';
import { useContext, type RefObject } from 'react';

export const useSwipeBack = () => useContext(GestureHandlerRefContext) as RefObject<undefined> | null;
