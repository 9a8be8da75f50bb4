import { HomeActions, HomeSelectors } from '@/State/Home';
import { LanguageActions, LanguageSelectors } from '@/State/Language';
import { ProfileSelectors } from '@/State/Profile';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { TabHome } from './TabHome';

const mapStateToProps = {
  logged: ProfileSelectors.selectLogged,
  language: LanguageSelectors.selectLanguage,
  refreshing: HomeSelectors.selectHomeRefreshing,
  famous: HomeSelectors.selectLocationFamousList,
  favorite: HomeSelectors.selectLocationFavoriteList,
  stays: HomeSelectors.selectPlaceMustStayList,
  dishes: HomeSelectors.selectDishMustTryList,
  experiences: HomeSelectors.selectFascinatingExperienceList,
  plans: HomeSelectors.selectSettingSharePlanList,
};
const mapDispatchToProps = {
  changeLanguage: LanguageActions.setLanguageLocal,
  refreshHome: HomeActions.refreshHomeRequest,
  getFamous: HomeActions.getLocationFamousRequest,
  getFavorite: HomeActions.getLocationFavoriteRequest,
  getStays: HomeActions.getPlacesMustStayRequest,
  getDishes: HomeActions.getDishesMustTryRequest,
  getExperiences: HomeActions.getFascinatingExperienceRequest,
  getPlans: HomeActions.getSettingSharePlanRequest,
};

export type Props = BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(TabHome);
