import type { ScreenOf, ParamsOf } from '@/Navigation/service';
import { GeneralInformationSelectors } from '@/State/GeneralInformation';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { LocationFilter } from './LocationFilter';

/** What the user limits the places of a map to, in their own currency. */
export type ChosenLimits = Parameters<NonNullable<ParamsOf<'LOCATION_FILTER'>['onSelectValue']>>[0];
const mapStateToProps = { currency: GeneralInformationSelectors.selectCurrencyCodeSetting };

export type Props = BoundProps<typeof mapStateToProps> & ScreenOf<'LOCATION_FILTER'>;
export default connectV2(mapStateToProps, {})(LocationFilter);
