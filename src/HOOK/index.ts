// The hooks that screens use. Files in this folder and components import each other directly.
export { getStylesHook } from './getStylesHook';
export { useColors } from './useColors';
export { useCreateBookmark } from './useCreateBookmark';
export { useDataToRef } from './useDataToRef';
export { useForm } from './useForm';
export { useHandlers } from './useHandlers';
export { useHasInternet } from './useHasInternet';
export { useKeyboard, useKeyboardHideEffect, useKeyboardShowEffect } from './useKeyboard';
export { useListCollapse } from './useListCollapse';
export { useLoginSocial } from './useLoginSocial';
export { useMergingState } from './useMergingState';
export { useModalEvent } from './useModalEvent';
export { useMyLocation } from './useMyLocation';
export { useRecentSearch } from './useRecentSearch';
export { useScrollToggleTabBarBottom } from './useScrollToggleTabBarBottom';
export { useShareMediaLayout } from './useShareMediaLayout';
export { useShareMultipleMediaLayout } from './useShareMultipleMediaLayout';
export { useWhyDidYouUpdate } from './useWhyDidYouUpdate';
