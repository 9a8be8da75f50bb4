import { Image, View } from 'react-native';

import { KivText } from '@/Components/KivText';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { HomeMapRegionSelectors, type WeatherDayRow } from '@/State/HomeMapRegion';
import { Colors, NamedImages, TEXT_TYPE } from '@/Themes';
import { formatDate } from '@/Utils/dates';
import { capitalizeWords } from '@/Utils/textFormat';

import { RegionSection } from './RegionSection';

const useStyles = getStylesHook({
  days: {
    marginHorizontal: 12,
    paddingHorizontal: 14,
    borderRadius: 12,
    backgroundColor: Colors.azureRadiance005,
    dark: { _backgroundColor: Colors.mineShaft },
  },
  day: { flexDirection: 'row', alignItems: 'center', columnGap: 10, paddingVertical: 12 },
  line: { borderTopWidth: 1, borderColor: Colors.black005 },
  texts: { flex: 1, rowGap: 2 },
  picture: { width: 60, height: 60 },
  degrees: { minWidth: 60, alignItems: 'flex-end', rowGap: 2 },
});

const Day = withMemo(({ row, isFirst }: { row: WeatherDayRow; isFirst: boolean }) => {
  const { styles } = useStyles();
  const { name, title, image, windSpeed, temperatureMax, temperatureMin } = row;
  return (
    <View style={[styles.day, !isFirst && styles.line]}>
      <View style={styles.texts}>
        <KivText type={TEXT_TYPE.TITLE_1}>
          {capitalizeWords(isFirst ? t('common.today') : formatDate(name, 'dddd'))}
        </KivText>
        {!!title && <KivText type={TEXT_TYPE.BODY_1}>{capitalizeWords(t(title))}</KivText>}
        <KivText type={TEXT_TYPE.BODY_2} color={Colors.gray}>
          {`${t('weather.wind.speed')}: ${windSpeed}`}
        </KivText>
      </View>
      {!!image && <Image source={NamedImages[image]} resizeMode="contain" style={styles.picture} alt="" />}
      <View style={styles.degrees}>
        <KivText type={TEXT_TYPE.TITLE_1}>{temperatureMax}</KivText>
        <KivText type={TEXT_TYPE.BODY_2} color={Colors.gray}>
          {temperatureMin}
        </KivText>
      </View>
    </View>
  );
});

/** Today and the days after it in a region. */
export const Weather = withMemo(({ adId }: { adId: number }) => {
  const { styles } = useStyles();
  const rows = useAppSelector(HomeMapRegionSelectors.selectRegionWeatherData(adId));
  if (rows.length === 0) return null;
  return (
    <RegionSection title={t('home.weather')}>
      <View style={styles.days}>
        {rows.map((row, index) => (
          <Day key={row.name} row={row} isFirst={index === 0} />
        ))}
      </View>
    </RegionSection>
  );
});
