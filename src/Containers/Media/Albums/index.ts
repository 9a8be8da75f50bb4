/*
 * Connects the album screen to the media picker's state: albums and photo permission go in as
 * props, and the request for albums as an action.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';

import type { ScreenOf } from '@/Navigation/service';
import { MediaPickerActions, MediaPickerSelectors } from '@/State/MediaPicker';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { Albums } from './Albums';

type ScreenProps = { navigation: NavigationProp<ParamListBase> } & ScreenOf<'ALBUMS'>;

/**
 * The albums are selected by the media type in the route, the same type with which the screen
 * requests them.
 */
const mapStateToProps = (store: RootState, { route }: ScreenProps) => ({
  albums: MediaPickerSelectors.selectAlbums(route.params.mediaPickerType)(store),
  haveReadPhotoPermission: MediaPickerSelectors.selectHaveReadPhotoPermission(store),
});
const mapDispatchToProps = { getAlbums: MediaPickerActions.getAlbumsRequest };

/**
 * Derived from the two mappings, so a prop added there reaches the component's type by itself.
 */
export type Props = ScreenProps & BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(Albums);
