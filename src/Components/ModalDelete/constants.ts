/*
 * Ties each kind of question to its texts and to whether its confirm button warns. `ModalDelete`
 * looks both up by the type it is given, so a new question needs a member and its texts here, and
 * a place among the dangerous ones if it is to warn.
 */
import type { TextKey } from '@/Locales';

/** The questions that the app asks before a weighty step. */
export enum MODAL_DELETE_TYPE {
  /**
   * Members are numbered from 0, so this one is falsy: compare a type with undefined rather than
   * testing its truth.
   */
  DELETE_LOCATION,
  DELETE_LOCATION_ONLY_TITLE,
  /**
   * Has the title of DELETE_LOCATION, but no description and no warning colour.
   */
  DELETE_PERSONAL_LOCATION,
  DELETE_GOODS,
  DELETE_GOODS_ONLY_TITLE,
  PARLO_LEAVE_GROUP,
  DELETE_BOOKMARK,
  DELETE_PLAN,
  DELETE_COMMENT_GOODS,
  DELETE_POST,
  SHOW_POST_ON_PROFILE,
  HIDE_POST_ON_PROFILE,
  DELETE_VOUCHER,
  CREATE_VOUCHER_BACK,
  UPDATE_VOUCHER_BACK,
  /**
   * The four ways of logging out share one title and differ in the description: none, for a post
   * being sent, for messages, or for both.
   */
  LOGOUT,
  LOGOUT_WHILE_POSTING,
  LOGOUT_WITH_MESSAGES,
  LOGOUT_WITH_BOTH,
}

/**
 * The `Record` makes the compiler ask for an entry for each member. Without a `description` the
 * dialog leaves that paragraph out.
 */
export const CONTENT_JSON: Record<MODAL_DELETE_TYPE, { title: TextKey; description?: TextKey }> = {
  [MODAL_DELETE_TYPE.DELETE_LOCATION]: {
    title: 'contribute.confirm.delete.location.title',
    description: 'contribute.confirm.delete.location.description',
  },
  [MODAL_DELETE_TYPE.DELETE_LOCATION_ONLY_TITLE]: { title: 'location.delete.content' },
  [MODAL_DELETE_TYPE.DELETE_PERSONAL_LOCATION]: { title: 'contribute.confirm.delete.location.title' },
  [MODAL_DELETE_TYPE.DELETE_GOODS]: {
    title: 'item.price.confirm.delete.title',
    description: 'item.price.confirm.delete.description',
  },
  [MODAL_DELETE_TYPE.DELETE_GOODS_ONLY_TITLE]: { title: 'item.price.confirm.delete.title' },
  [MODAL_DELETE_TYPE.PARLO_LEAVE_GROUP]: { title: 'messenger.menu.leave.group.content' },
  [MODAL_DELETE_TYPE.DELETE_BOOKMARK]: { title: 'bookmark.delete.content' },
  [MODAL_DELETE_TYPE.DELETE_PLAN]: { title: 'plan.delete.title' },
  [MODAL_DELETE_TYPE.DELETE_COMMENT_GOODS]: { title: 'item.price.delete.title' },
  [MODAL_DELETE_TYPE.DELETE_POST]: { title: 'common.delete.post' },
  [MODAL_DELETE_TYPE.SHOW_POST_ON_PROFILE]: { title: 'post.show.post.on.profile.confirm' },
  [MODAL_DELETE_TYPE.HIDE_POST_ON_PROFILE]: { title: 'post.hide.post.on.profile.confirm' },
  [MODAL_DELETE_TYPE.DELETE_VOUCHER]: { title: 'voucher.confirm.delete' },
  [MODAL_DELETE_TYPE.CREATE_VOUCHER_BACK]: { title: 'voucher.confirm.back.create' },
  [MODAL_DELETE_TYPE.UPDATE_VOUCHER_BACK]: { title: 'post.back.edit.post' },
  [MODAL_DELETE_TYPE.LOGOUT]: { title: 'logout.confirm' },
  [MODAL_DELETE_TYPE.LOGOUT_WHILE_POSTING]: {
    title: 'logout.confirm',
    description: 'logout.confirm.while.posting',
  },
  [MODAL_DELETE_TYPE.LOGOUT_WITH_MESSAGES]: {
    title: 'logout.confirm',
    description: 'logout.confirm.with.messages',
  },
  [MODAL_DELETE_TYPE.LOGOUT_WITH_BOTH]: { title: 'logout.confirm', description: 'logout.confirm.with.both' },
};

/**
 * The compiler does not ask for new members here: a type that is not listed gets the usual colour
 * and the label Agree. That holds now for DELETE_BOOKMARK, DELETE_COMMENT_GOODS,
 * DELETE_PERSONAL_LOCATION, PARLO_LEAVE_GROUP and the two about showing a post on the profile.
 */
const DANGEROUS = [
  MODAL_DELETE_TYPE.DELETE_PLAN,
  MODAL_DELETE_TYPE.DELETE_LOCATION,
  MODAL_DELETE_TYPE.DELETE_LOCATION_ONLY_TITLE,
  MODAL_DELETE_TYPE.DELETE_GOODS,
  MODAL_DELETE_TYPE.DELETE_GOODS_ONLY_TITLE,
  MODAL_DELETE_TYPE.DELETE_POST,
  MODAL_DELETE_TYPE.DELETE_VOUCHER,
  MODAL_DELETE_TYPE.CREATE_VOUCHER_BACK,
  MODAL_DELETE_TYPE.UPDATE_VOUCHER_BACK,
  MODAL_DELETE_TYPE.LOGOUT,
  MODAL_DELETE_TYPE.LOGOUT_WHILE_POSTING,
  MODAL_DELETE_TYPE.LOGOUT_WITH_MESSAGES,
  MODAL_DELETE_TYPE.LOGOUT_WITH_BOTH,
];

/** Whether the confirm button warns by its colour. */
export const checkIsDangerButton = (type: MODAL_DELETE_TYPE) => DANGEROUS.includes(type);
