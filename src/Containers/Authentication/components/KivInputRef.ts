import type { RefObject } from 'react';

import type { KivInputProps } from '@/Components/KivInput';

/** A handle of a text field, to move the focus to it. */
export type KivInputRef = Extract<KivInputProps['inputRef'], RefObject<unknown>>;
