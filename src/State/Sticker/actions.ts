import { createAction } from '@reduxjs/toolkit';

import type { Callback } from '../routine';
import type { StickerRecord, StickerTypeRecord } from './formatters';

const on = <Payload = void>(name: string) => createAction<Payload>(`Sticker/${name}`);

export const StickerActions = {
  getStickerTypeRequest: on<Callback | undefined>('getStickerTypeRequest'),
  getStickerTypeSuccess: on<{ data: StickerTypeRecord[] }>('getStickerTypeSuccess'),

  getStickerByTypeRequest: on<{ stickerTypeId: number } & Callback>('getStickerByTypeRequest'),
  getStickerByTypeSuccess: on<{ stickerTypeId: number; data: StickerRecord[] }>('getStickerByTypeSuccess'),

  addStickerRecent: on<{ sticker: StickerRecord }>('addStickerRecent'),
  saveLastStickerKeyInMessage: on<{ stickerKey: string }>('saveLastStickerKeyInMessage'),
};
