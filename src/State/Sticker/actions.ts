import { createAction } from '@reduxjs/toolkit';

import type { StickerRecord, StickerTypeRecord } from './formatters';

const on = <Payload = void>(name: string) => createAction<Payload>(`Sticker/${name}`);

export const StickerActions = {
  getStickerTypeRequest: on('getStickerTypeRequest'),
  getStickerTypeSuccess: on<{ data: StickerTypeRecord[] }>('getStickerTypeSuccess'),
  getStickerTypeFailure: on('getStickerTypeFailure'),

  getStickerByTypeRequest: on<{ stickerTypeId: number }>('getStickerByTypeRequest'),
  getStickerByTypeSuccess: on<{ stickerTypeId: number; data: StickerRecord[] }>('getStickerByTypeSuccess'),
  getStickerByTypeFailure: on<{ stickerTypeId: number }>('getStickerByTypeFailure'),

  addStickerRecent: on<{ sticker: StickerRecord }>('addStickerRecent'),
  saveLastStickerKeyInMessage: on<{ stickerKey: string }>('saveLastStickerKeyInMessage'),
};
