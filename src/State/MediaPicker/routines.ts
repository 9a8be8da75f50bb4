import { unbuilt } from '../unbuilt';
import { MediaPickerActions as A } from './actions';

export const reads = [
  unbuilt(A.getAlbumsRequest, A.getAlbumsFailure),
  unbuilt(A.getMediasRequest, A.getMediasFailure),
];
