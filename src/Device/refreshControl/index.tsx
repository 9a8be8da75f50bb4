import { RefreshControl as NativeRefreshControl } from 'react-native';
import type { RefreshControlProps } from './types';

export const RefreshControl = (props: RefreshControlProps) => <NativeRefreshControl {...props} />;
