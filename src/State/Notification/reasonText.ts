import { REASON_CONTENT_BY_TYPE, type REASON_TYPE } from '@/Config/blockReasons';
import { t } from '@/Locales';

type Reasons = {
  /** Codes joined by commas. */
  reasonKey?: string | null;
  otherReason?: string | null;
  type: REASON_TYPE;
  ignoreColon?: boolean;
};

/** The reasons of a lock or a refusal, one a paragraph, to stand behind the sentence that tells of it. */
export const getReasonText = ({ reasonKey, otherReason, type, ignoreColon = false }: Reasons) => {
  const codes = reasonKey ? reasonKey.split(',') : [];
  const reasons = codes.map((code) => `\n- ${t(REASON_CONTENT_BY_TYPE[type][code])}\n`);
  return (ignoreColon ? '' : ':\n') + reasons.join('') + (otherReason ? `\n- ${otherReason}` : '');
};
