import { ContributeActions, ContributeSelectors } from '@/State/Contribute';
import { GeneralInformationSelectors } from '@/State/GeneralInformation';
import type { GoodsDetailRecord } from '@/State/Goods';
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
  route: { params?: { data?: GoodsDetailRecord } };
};
export default connectV2(mapStateToProps, mapDispatchToProps)(CreateGoods);
