import { View } from 'react-native';

import { Header } from '@/Components/Header';
import { OwnerMenu } from '@/Components/OwnerMenu';
import { RecordGone } from '@/Components/RecordGone';
import { PlacePage } from '@/Components/PlacePage';
import { RecordPlace } from '@/Components/RecordPlace';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

import type { Props } from '.';
import { PageContent } from './components/PageContent';
import { useLocationDetailLogic } from './LocationDetail.logic';
import { useStyles } from './LocationDetail.styles';

/** All about one place, over a map that shows where it is. */
export const LocationDetail = withMemo((props: Props) => {
  const { styles } = useStyles();
  const logic = useLocationDetailLogic(props);
  const { ids, load, location, isKnown, isGone, handlers, page, scroller } = logic;
  const isClosed = isGone || !!location.blocked;

  const draw = () => {
    if (isClosed) return <RecordGone content={t('location.not.available.description')} />;
    if (!isKnown)
      return (
        <View style={styles.place}>
          <RecordPlace load={load} />
        </View>
      );
    return (
      <PlacePage
        ref={page}
        scroller={scroller}
        place={location}
        onNearEnd={handlers.ON_NEAR_END}
        onSettle={handlers.ON_SETTLE}
        onTouchStart={handlers.ON_TOUCH}
      >
        <PageContent {...logic} id={props.id!} locationType={props.locationType} />
      </PlacePage>
    );
  };
  return (
    <View style={styles.screen}>
      <Header
        title={t('common.location.detail')}
        RightComponent={
          isKnown &&
          !isClosed && (
            <OwnerMenu
              kind="LOCATION"
              creatorId={location.creatorId}
              ids={ids}
              onEdit={handlers.ON_EDIT}
              onDelete={handlers.ON_DELETE}
            />
          )
        }
      />
      {draw()}
    </View>
  );
});
