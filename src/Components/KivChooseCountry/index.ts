import { HomeSearchSelectors } from '@/State/HomeSearch';
import { connectV2 } from '@/Utils/connect';

import { KivChooseCountryView } from './KivChooseCountry';

export type { ChooseCountryParams } from './KivChooseCountry.logic';

const mapStateToProps = { defaultCountry: HomeSearchSelectors.selectSelectedCountry };

/** Picks a country on the country screen. Without a value it shows the country of the home search. */
export const KivChooseCountry = connectV2(mapStateToProps)(KivChooseCountryView);
