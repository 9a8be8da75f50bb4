import { ScrollView, View } from 'react-native';

import { Header } from '@/Components/Header';
import { PlacePage } from '@/Components/PlacePage';
import { RecordPlace } from '@/Components/RecordPlace';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

import type { Props } from '.';
import { REGION_KINDS } from '../regionKinds';
import { Content } from './components/Content';
import { useRegionSuggestionDetailLogic } from './RegionSuggestionDetail.logic';
import { useStyles } from './RegionSuggestionDetail.styles';

/** All about an event, a store or a transport of a region; the latter two over a map. */
export const RegionSuggestionDetail = withMemo((props: Props) => {
  const { type, data } = props;
  const { styles } = useStyles();
  const logic = useRegionSuggestionDetailLogic(props);
  const { load, canReview, handlers, page } = logic;

  const draw = () => {
    if (!data.id || load.isGone)
      return (
        <View style={styles.place}>
          <RecordPlace load={load} />
        </View>
      );
    const content = <Content {...props} {...logic} />;
    if (!canReview) return <ScrollView contentContainerStyle={styles.content}>{content}</ScrollView>;
    return (
      <PlacePage ref={page} place={data} onNearEnd={handlers.ON_NEAR_END}>
        {content}
      </PlacePage>
    );
  };
  return (
    <View style={styles.screen}>
      <Header title={t(REGION_KINDS[type].title)} />
      {draw()}
    </View>
  );
});
