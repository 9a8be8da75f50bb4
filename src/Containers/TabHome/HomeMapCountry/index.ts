import { HomeSearchActions, HomeSearchSelectors } from '@/State/HomeSearch';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { HomeMapCountry } from './HomeMapCountry';

const mapStateToProps = (store: RootState) => {
  const selectedCountry = HomeSearchSelectors.selectSelectedCountry(store);
  const adId = selectedCountry?.adId ?? 0;
  return {
    selectedCountry,
    provinces: HomeSearchSelectors.selectProvinces(adId)(store),
    provinceTotal: HomeSearchSelectors.selectProvinceTotal(adId)(store),
  };
};
const mapDispatchToProps = {
  setInitDataHomeMap: HomeSearchActions.setInitDataHomeMap,
  setTextSearch: HomeSearchActions.setTextSearch,
  getProvinces: HomeSearchActions.getProvincesRequest,
};

export type Props = BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(HomeMapCountry);
