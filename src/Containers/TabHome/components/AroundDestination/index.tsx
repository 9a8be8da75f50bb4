import type { ReactNode } from 'react';
import { View } from 'react-native';
import Animated, { SlideInRight } from 'react-native-reanimated';

import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { ModalAskLocationPermission } from '@/Components/ModalAskLocationPermission';
import { TopListSkeleton } from '@/Components/Skeletons';
import { TitleAndSeeMore } from '@/Components/TitleAndSeeMore';
import { TouchableScale } from '@/Components/TouchableScale';
import { MAXIMUM_LOCATION_AROUND } from '@/Config/homeSections';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { LocationListEntry } from '@/State/Location';
import { Size, TEXT_TYPE } from '@/Themes';

import { useAroundDestinationLogic } from './AroundDestination.logic';
import { useStyles } from './styles';

type Props = {
  /** How many places there are around the user. */
  total?: number;
  /** They are being asked for. */
  loading?: boolean;
  location?: readonly LocationListEntry[];
  /** The cards of the places, side by side. */
  children?: ReactNode;
};

const entering = SlideInRight;

/** Leads to the places around the user; before that it asks to be told where they are. */
export const AroundDestination = withMemo(({ total = 0, loading, location = [], children }: Props) => {
  const { styles, dynamicColors } = useStyles();
  const { myCoordinate, isLocating, question, handlers } = useAroundDestinationLogic();
  const title = t('common.location.around');
  if (!myCoordinate)
    return (
      <>
        <TouchableScale accessibilityLabel={title} style={styles.row} onPress={question.open}>
          <View style={styles.map}>
            <KivIcon name="maps-outline" size={Size.font30} color={dynamicColors.azureRadiance} />
          </View>
          <View style={styles.texts}>
            <KivText type={TEXT_TYPE.HEADING_3} style={styles.title}>
              {title}
            </KivText>
            <KivText type={TEXT_TYPE.TIPS_2} style={styles.reason}>
              {t('home.location.around.no.permission.description')}
            </KivText>
          </View>
        </TouchableScale>
        {question.isNeeded && (
          <ModalAskLocationPermission isVisible={question.isVisible} onCloseModal={question.close} />
        )}
      </>
    );
  return (
    <View>
      <TitleAndSeeMore
        title={title}
        seeMore={total > MAXIMUM_LOCATION_AROUND}
        onPressSeeMore={handlers.ON_SEE_MORE}
      />
      <Animated.View entering={entering}>
        <KivText type={TEXT_TYPE.TIPS_2} style={styles.description}>
          {t('home.location.around.description')}
        </KivText>
      </Animated.View>
      {(isLocating || loading) && location.length === 0 ? (
        <TopListSkeleton numberOfCard={4} baseX={0} showTitle={false} />
      ) : (
        <View style={styles.places}>{children}</View>
      )}
    </View>
  );
});
