import { lookup } from './lookup';
import { REASON_REJECT_GOODS_JSON } from './verifyStatus';

const LOCATION_REASON_CONTENT = lookup({
  DUPLICATE: 'block.location.duplicate',
  FAKE: 'block.location.fake',
  POLICY: 'block.location.policy',
  REPORTED: 'block.location.reported',
  SHUTDOWN: 'block.location.shutdown',
});

const BLOCK_USER_REASON_CONTENT = lookup({
  POLICY: 'sweet.user.community.rules',
  SCAM: 'sweet.user.deceptive',
  FAKE: 'sweet.user.fake',
});

const BLOCK_POST_REASON_CONTENT = lookup({
  POLICY: 'block.post.policy',
  COPYRIGHT: 'block.post.copyright',
});

const LOCK_VOUCHER_REASON_CONTENT = lookup({
  DUPLICATE: 'block.voucher.duplicate',
  FAKE: 'block.voucher.fake',
  POLICY: 'block.voucher.policy',
  REPORTED: 'block.voucher.reported',
  SHUTDOWN: 'block.voucher.shutdown',
});

export enum REASON_TYPE {
  LOCATION,
  GOODS,
  BLOCK_USER,
  BLOCK_POST,
  BLOCK_VOUCHER,
}

export const REASON_CONTENT_BY_TYPE = {
  [REASON_TYPE.LOCATION]: LOCATION_REASON_CONTENT,
  [REASON_TYPE.GOODS]: REASON_REJECT_GOODS_JSON,
  [REASON_TYPE.BLOCK_USER]: BLOCK_USER_REASON_CONTENT,
  [REASON_TYPE.BLOCK_POST]: BLOCK_POST_REASON_CONTENT,
  [REASON_TYPE.BLOCK_VOUCHER]: LOCK_VOUCHER_REASON_CONTENT,
} satisfies Record<REASON_TYPE, object>;
