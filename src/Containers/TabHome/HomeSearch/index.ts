import { HomeSearchActions, HomeSearchSelectors } from '@/State/HomeSearch';
import { RecentSearchActions } from '@/State/RecentSearch';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { HomeSearch } from './HomeSearch';

const mapStateToProps = {
  textSearch: HomeSearchSelectors.selectTextSearch,
  resultData: HomeSearchSelectors.selectResultData,
  count: HomeSearchSelectors.selectResultCount,
  selectedCountry: HomeSearchSelectors.selectSelectedCountry,
};
const mapDispatchToProps = {
  setTextSearch: HomeSearchActions.setTextSearch,
  setInitDataHomeMap: HomeSearchActions.setInitDataHomeMap,
  getCountries: HomeSearchActions.getCountriesRequest,
  getResultSearch: HomeSearchActions.getResultSearchRequest,
  clearSearchResult: HomeSearchActions.clearSearchResult,
  saveRecentSearch: RecentSearchActions.saveOrDeleteRecentSearch,
};

export type Props = BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(HomeSearch);
