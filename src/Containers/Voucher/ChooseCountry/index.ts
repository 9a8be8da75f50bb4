import type { NavigationProp, ParamListBase } from '@react-navigation/native';

import type { ScreenOf } from '@/Navigation/service';
import { HomeSearchActions, HomeSearchSelectors } from '@/State/HomeSearch';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { ChooseCountry } from './ChooseCountry';

type ScreenProps = { navigation: NavigationProp<ParamListBase> } & ScreenOf<'CHOOSE_COUNTRY'>;

const mapStateToProps = (store: RootState) => ({ countryList: HomeSearchSelectors.selectCountries(store) });
const mapDispatchToProps = { getCountryList: HomeSearchActions.getCountriesRequest };

export type Props = ScreenProps & BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(ChooseCountry);
