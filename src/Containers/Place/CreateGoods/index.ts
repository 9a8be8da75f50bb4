import type { ScreenOf } from '@/Navigation/service';
import { ContributeActions, ContributeSelectors } from '@/State/Contribute';
import { GeneralInformationSelectors } from '@/State/GeneralInformation';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { CreateGoods } from './CreateGoods';

const mapStateToProps = {
  regionList: ContributeSelectors.selectRegionList,
  measurementData: GeneralInformationSelectors.selectMeasurementList,
  currencyIdDefault: GeneralInformationSelectors.selectCurrencyIdDefault,
};
const mapDispatchToProps = {
  createGoods: ContributeActions.createContributeItemRequest,
  updateGoods: ContributeActions.updateContributeItemRequest,
  searchRegional: ContributeActions.searchRegionalRequest,
  resetRegionList: ContributeActions.resetRegionList,
};

export type Props = BoundProps<typeof mapStateToProps, typeof mapDispatchToProps> & {
  /** With goods the form changes them. */
} & ScreenOf<'CONTRIBUTE_CREATE_GOODS'>;
export default connectV2(mapStateToProps, mapDispatchToProps)(CreateGoods);
