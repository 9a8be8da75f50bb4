/*
 * Draws a coloured box with a title and some lines of text, or nothing at all. The kind of record
 * picks a set of tables, and the status picks the title and colours from them. The lines then come
 * in a fixed order: the texts of the reason codes, the pending text unless the record was refused,
 * and last the reviewer's words if it was.
 */
import { View } from 'react-native';

import { KivText } from '@/Components/KivText';
import {
  LOCATION_VERIFY_STATUS,
  REASON_REJECT_GOODS_JSON,
  REASON_REJECT_LOCATION_JSON,
} from '@/Config/verifyStatus';
import { GOODS_VERIFY_STATUS_JSON, LOCATION_VERIFY_STATUS_JSON } from '@/Constants/verifyStatus';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, getTextColor, KivStyleSheet, Size, TEXT_TYPE } from '@/Themes';

const { ACCEPTED, EDIT_REJECTED, REJECTED } = LOCATION_VERIFY_STATUS;

/**
 * Both kinds share one shape, so the component reads them without branching. A refused edit shows
 * for a location but is hidden for goods.
 */
const LOOKS = {
  LOCATION: {
    statuses: LOCATION_VERIFY_STATUS_JSON,
    reasons: REASON_REJECT_LOCATION_JSON,
    pending: 'common.pending.approval.description',
    hidden: [ACCEPTED] as string[],
  },
  GOODS: {
    statuses: GOODS_VERIFY_STATUS_JSON,
    reasons: REASON_REJECT_GOODS_JSON,
    pending: 'item.price.pending.approval.description',
    hidden: [ACCEPTED, EDIT_REJECTED] as string[],
  },
} as const;

type VerifyNoticeProps = {
  kind: keyof typeof LOOKS;
  verifyStatus?: string | null;
  /** The reviewer's own words. */
  reason?: string | null;
  /** Codes, joined by commas. */
  reasonKey?: string | null;
};

const styles = KivStyleSheet.create({
  box: { width: '100%', paddingHorizontal: 12, paddingVertical: 12, rowGap: 4 },
  // The block is light in both colour schemes, and so are its texts dark.
  line: { _lineHeight: Size.width20, color: Colors.gray },
});

/** Says that a contributed record waits for its review, or why it was refused. */
export const VerifyNotice = withMemo((props: VerifyNoticeProps) => {
  const { kind, verifyStatus, reason, reasonKey } = props;
  const { statuses, reasons, pending, hidden } = LOOKS[kind];
  // The cast adds undefined because a missing or unknown status finds no entry; the next check
  // then draws nothing.
  const status = statuses[verifyStatus as LOCATION_VERIFY_STATUS] as
    | (typeof statuses)[LOCATION_VERIFY_STATUS]
    | undefined;
  if (!status || hidden.includes(verifyStatus ?? '')) return null;

  // A refused change waits for nobody any more.
  const isRefused = verifyStatus === REJECTED || verifyStatus === EDIT_REJECTED;
  // Codes left on goods that are not refused are ignored, while a location shows its codes in any
  // visible status.
  const hasReasons = kind === 'LOCATION' || verifyStatus === REJECTED;
  const codes = reasonKey && hasReasons ? reasonKey.split(',') : [];
  // With the codes "a, b" and only "b" in the table, trimming finds "b", and the undefined of "a"
  // is filtered out before it reaches the translation.
  const lines = [...codes.map((code) => reasons[code.trim()]), isRefused ? undefined : pending].filter(
    (key) => key !== undefined,
  );
  const texts = [...lines.map((key) => t(key)), isRefused && reason];
  return (
    <View style={[styles.box, { backgroundColor: status.backgroundColor }]}>
      <KivText type={TEXT_TYPE.HEADING_4} style={{ color: getTextColor(status.textColor, false) }}>
        {t(status.title)}
      </KivText>
      {texts.map(
        (text) =>
          !!text && (
            <KivText key={text} style={styles.line}>
              {text}
            </KivText>
          ),
      )}
    </View>
  );
});
