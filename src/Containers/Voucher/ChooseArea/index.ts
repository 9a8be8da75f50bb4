import type { NavigationProp, ParamListBase } from '@react-navigation/native';

import type { ScreenOf } from '@/Navigation/service';
import { GeneralInformationActions } from '@/State/GeneralInformation';
import { HomeSearchSelectors } from '@/State/HomeSearch';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { ChooseAreaScreen } from './ChooseAreaScreen';

type ScreenProps = { navigation: NavigationProp<ParamListBase> } & ScreenOf<'CHOOSE_AREA'>;

const mapStateToProps = (store: RootState) => ({
  defaultCountry: HomeSearchSelectors.selectSelectedCountry(store),
});
const mapDispatchToProps = { getAreaByCountryId: GeneralInformationActions.getAreaByCountryIdRequest };

export type Props = ScreenProps & BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(ChooseAreaScreen);
