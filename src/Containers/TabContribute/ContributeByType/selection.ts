import { ACTION_TYPE, OPTIONS_DEFAULT } from '@/Components/ModalActionSheet';
import { MODAL_DELETE_TYPE } from '@/Components/ModalDelete/constants';
import { LOCATION_VERIFY_STATUS } from '@/Config/verifyStatus';
import type { GoodsDetailRecord } from '@/State/Goods';
import type { LocationRecord } from '@/State/Location';
import type { PostRecord } from '@/State/Post';

export enum SELECTED_DATA_TYPE {
  LOCATION,
  GOODS,
  POST,
}

/** The contribution whose menu is open. Of a post that is gone only the id is known. */
export type Selection =
  | { selectedDataType: SELECTED_DATA_TYPE.LOCATION; selectedData: LocationRecord }
  | { selectedDataType: SELECTED_DATA_TYPE.GOODS; selectedData: GoodsDetailRecord }
  | { selectedDataType: SELECTED_DATA_TYPE.POST; selectedData: Partial<PostRecord> & { id: number } };

/** Names a contribution among those of all kinds. */
export const getSelectionKey = ({ selectedDataType, selectedData }: Selection) =>
  `${selectedDataType}-${selectedData.id}`;

/** What is blocked can only be deleted. */
export const getMenuOptions = (selection?: Selection) =>
  selection?.selectedData.blocked
    ? OPTIONS_DEFAULT.filter(({ type }) => type !== ACTION_TYPE.EDIT)
    : OPTIONS_DEFAULT;

/** Only what has been accepted stays on the system after its contributor has deleted it. */
export const getModalDeleteType = (selection?: Selection) => {
  if (!selection || selection.selectedDataType === SELECTED_DATA_TYPE.POST)
    return MODAL_DELETE_TYPE.DELETE_POST;
  const isAccepted = selection.selectedData.verifyStatus === LOCATION_VERIFY_STATUS.ACCEPTED;
  if (selection.selectedDataType === SELECTED_DATA_TYPE.GOODS)
    return isAccepted ? MODAL_DELETE_TYPE.DELETE_GOODS : MODAL_DELETE_TYPE.DELETE_GOODS_ONLY_TITLE;
  return isAccepted ? MODAL_DELETE_TYPE.DELETE_LOCATION : MODAL_DELETE_TYPE.DELETE_LOCATION_ONLY_TITLE;
};
