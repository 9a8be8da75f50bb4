import { GeneralInformationSelectors } from '@/State/GeneralInformation';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { LocationFilter } from './LocationFilter';

/** What the user limits the places of a map to, in their own currency. */
export type ChosenLimits = { minAveragePoint: number; minPrice: number; maxPrice: number };
type LocationFilterParams = {
  initMinAveragePoint?: number;
  initMinPrice?: number;
  initMaxPrice?: number;
  onSelectValue?: (values: ChosenLimits) => void;
};

const mapStateToProps = { currency: GeneralInformationSelectors.selectCurrencyCodeSetting };

export type Props = BoundProps<typeof mapStateToProps> & { route: { params?: LocationFilterParams } };
export default connectV2(mapStateToProps, {})(LocationFilter);
