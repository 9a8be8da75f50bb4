/*
 * Shows a country or a list of areas as one row and opens the area screen on a press. The answer
 * comes back through a callback in the route parameters, is kept here as state and is then passed
 * to the owner. The owner's defaults and the user's last answer compete for the display: the
 * answer wins only as long as the defaults equal those it was given against.
 */
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { TouchableScale } from '@/Components/TouchableScale';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import type { Area } from '@/State/GeneralInformation';
import type { CountryRecord } from '@/State/HomeSearch';
import { Size, TEXT_TYPE } from '@/Themes';
import { isEqual } from '@/Utils/isEqual';

/** `isSelectedCountry`: all of the country, which is so while no area is chosen. */
export type AreaChoice = { areaList: Area[]; country?: CountryRecord; isSelectedCountry: boolean };

/** What the area screen is given. */
export type ChooseAreaParams = {
  /** False where only areas may be chosen. */
  allowChooseCountry?: boolean;
  initCountry?: CountryRecord;
  currentAreaList?: Area[];
  onChooseArea: (choice: AreaChoice) => void;
};

const useStyles = getStylesHook({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, columnGap: 8 },
  names: { flex: 1 },
});

type ChooseAreaProps = {
  placeholder?: string;
  containerStyle?: StyleProp<ViewStyle>;
  allowChooseCountry?: boolean;
  defaultCountry?: CountryRecord;
  defaultAreaList?: Area[];
  onChangeAreaList?: (choice: AreaChoice) => void;
};

/** Shows the areas that something is about, or its country; a press lets the user choose others. */
export const ChooseArea = withMemo((props: ChooseAreaProps) => {
  const { placeholder = t('common.choose.area'), containerStyle, allowChooseCountry = true } = props;
  const { defaultCountry, defaultAreaList, onChangeAreaList } = props;
  const { styles, dynamicColors } = useStyles();

  // A choice holds until the owner gives others: a form may get its record late.
  const given = [defaultCountry?.adId, defaultAreaList?.map(({ id }) => id)];
  // Keeps an answer together with the ids that were the defaults at the time. If the owner gives
  // areas 1 and 2 and the user picks 3, area 3 shows while the defaults stay 1 and 2; once the
  // owner passes other ids, the defaults show again. The ids are compared by content, since the
  // array is built anew in each render.
  const [chosen, setChosen] = useState<{ choice: AreaChoice; given: unknown[] }>();
  const areaList = defaultAreaList ?? [];
  const { choice } =
    chosen && isEqual(chosen.given, given)
      ? chosen
      : { choice: { areaList, country: defaultCountry, isSelectedCountry: areaList.length === 0 } };

  const open = () => {
    // Hands over what is shown now rather than the defaults, so a second visit starts from the
    // last answer.
    const params: ChooseAreaParams = {
      allowChooseCountry,
      currentAreaList: choice.areaList,
      initCountry: choice.country,
      onChooseArea(answer) {
        // Ties the answer to the defaults as they were at the press, since this closure holds the
        // values of that render.
        setChosen({ choice: answer, given });
        // The row has its own copy by now, so it shows the answer even if the owner passes no
        // handler.
        onChangeAreaList?.(answer);
      },
    };
    push(ROUTE_NAME.CHOOSE_AREA, params);
  };
  // Where only areas may be chosen, the country's name is left out even while no area is chosen,
  // and the placeholder shows instead.
  const isWholeCountry = allowChooseCountry && choice.isSelectedCountry;
  // The country, if it counts, comes before the areas. A missing country or name becomes an empty
  // string, which is filtered out before joining so that no stray comma appears; if nothing is
  // left, the placeholder takes over.
  const names = [...(isWholeCountry ? [choice.country] : []), ...choice.areaList].map(
    (one) => one?.name ?? '',
  );
  const text = names.filter(Boolean).join(', ');
  return (
    <TouchableScale
      style={[styles.row, containerStyle]}
      accessibilityLabel={`${t('common.area')}: ${text || placeholder}`}
      onPress={open}
    >
      <KivIcon name="pin-outline" size={Size.width20} color={dynamicColors.gray} />
      <KivText color={dynamicColors.gray}>{`${t('common.area')}:`}</KivText>
      <KivText
        type={TEXT_TYPE.BODY_1}
        color={text ? undefined : dynamicColors.gray}
        numberOfLines={1}
        style={styles.names}
      >
        {text || placeholder}
      </KivText>
      <KivIcon name="down" size={Size.width20} color={dynamicColors.black} />
    </TouchableScale>
  );
});
