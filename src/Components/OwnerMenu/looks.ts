import { ACTION_TYPE, OPTIONS_DEFAULT, type ActionOption } from '@/Components/ModalActionSheet';
import { MODAL_DELETE_TYPE } from '@/Components/ModalDelete/constants';
import type { TextKey } from '@/Locales';

/** What users contribute and then answer for. */
export type ContributionKind = 'LOCATION' | 'GOODS';

export const MENU_LOOKS: Record<
  ContributionKind,
  { creator: TextKey; question: MODAL_DELETE_TYPE; canReport: boolean }
> = {
  LOCATION: {
    creator: 'location.user.created',
    question: MODAL_DELETE_TYPE.DELETE_LOCATION,
    canReport: true,
  },
  GOODS: { creator: 'goods.creator', question: MODAL_DELETE_TYPE.DELETE_GOODS, canReport: false },
};

type Viewer = { kind: ContributionKind; isOwner: boolean; hasCreator: boolean };

/** The last entry closes the menu. */
export const getMenuOptions = ({ kind, isOwner, hasCreator }: Viewer): ActionOption[] => {
  if (isOwner) return OPTIONS_DEFAULT;
  const { creator, canReport } = MENU_LOOKS[kind];
  return [
    ...(hasCreator ? [{ type: ACTION_TYPE.CREATOR, label: creator }] : []),
    ...(canReport ? [{ type: ACTION_TYPE.REPORT, label: 'common.report' } as const] : []),
    { type: ACTION_TYPE.CLOSE, label: 'common.close' },
  ];
};
