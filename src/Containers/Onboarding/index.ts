import { StartupActions } from '@/State/Startup';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { Onboarding } from './Onboarding';

const mapDispatchToProps = { setShowOnboarding: StartupActions.setShowOnboarding };

export type Props = BoundProps<object, typeof mapDispatchToProps>;
export default connectV2(null, mapDispatchToProps)(Onboarding);
