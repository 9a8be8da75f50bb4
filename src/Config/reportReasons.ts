import { ReasonType } from './reports';

/** The reasons that a report form offers, by what is reported. */
export const TypePostReport = [
  { type: ReasonType.POST_VIOLATE_COMMUNITY_RULES, label: 'modal.report.violate.community.rules' },
  { type: ReasonType.POST_COPYRIGHT_INFRINGEMENT, label: 'modal.report.violates.content' },
  { type: ReasonType.POST_HAS_LOCATION_FAKE, label: 'modal.report.post.has.location.fake' },
  { type: ReasonType.POST_SPAM, label: 'modal.report.spam.posts' },
  { type: ReasonType.POST_OTHER, label: 'modal.report.other' },
] as const;

export const TypeUserReport = [
  { type: ReasonType.USER_VIOLATE_COMMUNITY_RULES, label: 'modal.report.post.violate.user' },
  { type: ReasonType.USER_SPAM, label: 'modal.report.spam.user' },
  { type: ReasonType.USER_INFORMATION_FAKE, label: 'modal.report.fake.info.user' },
  { type: ReasonType.USER_FAKE_OTHER_USER, label: 'modal.report.fake.user' },
  { type: ReasonType.USER_OTHER, label: 'modal.report.other' },
] as const;

export const TypeLocationReport = [
  { type: ReasonType.LOCATION_DUPLICATE, label: 'modal.report.location.duplicate' },
  { type: ReasonType.LOCATION_INFORMATION_FAKE, label: 'modal.report.location.fake.information' },
  { type: ReasonType.LOCATION_SPAM, label: 'modal.report.location.spam' },
  { type: ReasonType.LOCATION_OTHER, label: 'modal.report.other' },
] as const;

export const TypeVoucherReport = [
  { type: ReasonType.VOUCHER_DUPLICATE, label: 'modal.report.voucher.duplicate' },
  { type: ReasonType.VOUCHER_INFORMATION_FAKE, label: 'modal.report.voucher.fake.information' },
  { type: ReasonType.VOUCHER_NOT_EXIST, label: 'modal.report.voucher.not.exist' },
  { type: ReasonType.VOUCHER_OTHER, label: 'modal.report.other' },
] as const;

export const TypeActivityReport = [
  {
    type: ReasonType.ACTIVITY_VIOLATE_COMMUNITY_RULES,
    label: 'modal.report.offensive.content',
    showWebview: true,
  },
  { type: ReasonType.ACTIVITY_COPYRIGHT_INFRINGEMENT, label: 'modal.report.violates.content' },
  { type: ReasonType.ACTIVITY_SPAM, label: 'modal.report.spam.activities' },
  { type: ReasonType.ACTIVITY_OTHER, label: 'modal.report.other' },
] as const;
