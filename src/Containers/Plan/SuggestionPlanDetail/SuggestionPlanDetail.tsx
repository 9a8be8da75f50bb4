import { useIsFocused } from '@react-navigation/native';
import { View } from 'react-native';

import { Header } from '@/Components/Header';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { PlanCosts } from '@/Components/ListTask/PlanCosts';
import { Map, PlaceSheet } from '@/Components/lazyOnes';
import { SheetScrollView } from '@/Components/PlaceSheet';
import { RecordPlace } from '@/Components/RecordPlace';
import { useRecord } from '@/HOOK/useRecord';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { TEXT_TYPE } from '@/Themes';

import type { Props } from '.';
import { usePlanMapTabs } from '../components/usePlanMapTabs';
import { SuggestedDay } from './SuggestedDay';
import { useStyles } from './styles';

/** A plan that the app offers for a region, over the map of its places. */
export const SuggestionPlanDetail = withMemo(({ planId, dataPlan, getPlanDetail }: Props) => {
  const { styles } = useStyles();
  const isFocused = useIsFocused();
  const load = useRecord(planId, (callback) => getPlanDetail({ planId, callback }));
  const { mapProps, renderTabs } = usePlanMapTabs(dataPlan.tasks);
  const { name, content, price, currencyId, picture, pictureBlur, tasks = [] } = dataPlan;
  const isWhole = tasks.length > 0;
  return (
    <View style={styles.screen}>
      <Header title={t('home.plan.suggestion')} />
      <PlaceSheet
        renderMap={(minBottomSheetHeight) =>
          isFocused && (
            <Map {...mapProps} minBottomSheetHeight={minBottomSheetHeight}>
              {renderTabs()}
            </Map>
          )
        }
      >
        <SheetScrollView contentContainerStyle={styles.content}>
          {!!picture && <KivImage source={picture} pictureBlur={pictureBlur} style={styles.cover} />}
          <View style={styles.head}>
            <KivText type={TEXT_TYPE.HEADING_3} accessibilityRole="header">
              {name}
            </KivText>
            {!!content && (
              <KivText type={TEXT_TYPE.BODY_1} style={styles.description}>
                {content}
              </KivText>
            )}
            <PlanCosts price={price} currencyId={currencyId} isLabelBold />
          </View>
          {isWhole || (!load.isLoading && !load.hasFailed && !load.isGone) ? (
            tasks.map((day, index) => (
              // oxlint-disable-next-line react/no-array-index-key -- a day is known by its place alone
              <SuggestedDay key={index} index={index} day={day} isLast={index === tasks.length - 1} />
            ))
          ) : (
            <RecordPlace load={load} />
          )}
        </SheetScrollView>
      </PlaceSheet>
    </View>
  );
});
