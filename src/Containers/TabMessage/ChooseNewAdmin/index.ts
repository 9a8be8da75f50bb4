import type { ScreenOf } from '@/Navigation/service';
import { MessageActions, MessageSelectors } from '@/State/Message';
import { connectV2, type BoundProps } from '@/Utils/connect';
import type { NavigationHandle } from '@/Utils/navigationState';

import { ChooseNewAdmin } from './ChooseNewAdmin';

const mapStateToProps = { changingGroupAdmin: MessageSelectors.selectChangingGroupAdmin };
const mapDispatchToProps = { changeGroupAdmin: MessageActions.changeGroupAdminRequest };

type ScreenProps = { navigation: NavigationHandle } & ScreenOf<'CHOOSE_NEW_MESSAGE_ADMIN'>;
export type Props = ScreenProps & BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(ChooseNewAdmin);
