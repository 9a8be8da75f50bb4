import { actionCreators } from '../actionCreators';

export const MediaPickerActions = actionCreators('MediaPicker', [
  'getAlbumsRequest',
  'getAlbumsSuccess',
  'getAlbumsFailure',
  'getMediasRequest',
  'getMediasSuccess',
  'getMediasFailure',
]);
