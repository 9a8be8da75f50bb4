import { BUTTON_TYPE } from '@/Constants/buttonType';
import { Colors, Images } from '@/Themes';

const { azureRadiance, crimson, sunglow, silver } = Colors;

/** The pages in their order. `colors` are those of the page's dot while page 1, 2 or 3 is shown. */
export const dataStep = [
  {
    id: 1,
    image: Images.onboarding_01,
    title: 'onboarding.title.01',
    color: azureRadiance,
    description: 'onboarding.description.01',
    buttonText: 'common.skip',
    buttonType: BUTTON_TYPE.OUTLINE_SMALL,
    colors: [azureRadiance, silver, silver],
  },
  {
    id: 2,
    image: Images.onboarding_02,
    title: 'onboarding.title.02',
    color: crimson,
    description: 'onboarding.description.02',
    buttonText: 'common.skip',
    buttonType: BUTTON_TYPE.OUTLINE_SMALL,
    colors: [silver, crimson, silver],
  },
  {
    id: 3,
    image: Images.onboarding_03,
    title: 'onboarding.title.03',
    color: sunglow,
    description: 'onboarding.description.03',
    buttonText: 'common.start',
    buttonType: BUTTON_TYPE.SOLID_SMALL,
    colors: [silver, silver, sunglow],
  },
] as const;
