import { ScrollView, View } from 'react-native';

import { Header } from '@/Components/Header';
import { KivButton } from '@/Components/KivButton';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { MediaLayout } from '@/Components/MediaLayout';
import { RecordGone } from '@/Components/RecordGone';
import { RecordPlace } from '@/Components/RecordPlace';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { useRecord } from '@/HOOK/useRecord';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { goBack, push, ROUTE_NAME } from '@/Navigation/service';
import type { PersonalLocationRecord } from '@/State/PersonalLocation';
import { Images, TEXT_TYPE } from '@/Themes';
import { formatDate } from '@/Utils/dates';

import type { Props } from '.';
import { DetailLine } from './DetailLine';
import { useStyles } from './PersonalLocationDetail.styles';

/** All about a place that only its owner sees. */
export const PersonalLocationDetail = withMemo((props: Props) => {
  const { personalLocationId, personalLocation: place, onPressMapButton, getPersonalLocation } = props;
  const { styles, dynamicColors } = useStyles();
  const load = useRecord(personalLocationId, (callback) =>
    place ? callback() : getPersonalLocation({ personalLocationId, callback }),
  );
  const showOnMap = (shown: PersonalLocationRecord) => {
    goBack();
    onPressMapButton?.(shown);
  };
  const button = { type: BUTTON_TYPE.OUTLINE_SMALL, style: styles.button };
  return (
    <View style={styles.screen}>
      <Header title={t('common.location.detail')} />
      {!place && (load.isLoading || load.hasFailed ? <RecordPlace load={load} /> : <RecordGone />)}
      {!!place && (
        <ScrollView contentContainerStyle={styles.page}>
          {place.mediaContents.length > 0 ? (
            <MediaLayout mediaList={place.mediaContents} />
          ) : (
            <KivImage source={Images.large_task_image_default} style={styles.noPicture} />
          )}
          <View style={styles.buttons}>
            <KivButton
              {...button}
              icon="pen-edit"
              onPress={() => push(ROUTE_NAME.CREATE_PERSONAL_LOCATION, { personalLocation: place })}
            >
              {t('common.edit')}
            </KivButton>
            <KivButton {...button} icon={Images.map3} onPress={() => showOnMap(place)}>
              {t('common.map')}
            </KivButton>
          </View>
          <View style={styles.facts}>
            <KivText type={TEXT_TYPE.TIPS_2} color={dynamicColors.gray}>
              {`${t('common.date.created')}: ${formatDate(place.createdAt, t('format.date.long'))}`}
            </KivText>
            <DetailLine icon="person" type={TEXT_TYPE.HEADING_4} text={place.name} />
            <DetailLine
              icon="map"
              color={dynamicColors.deepSea}
              label={t('common.address')}
              text={place.address}
            />
            <DetailLine icon="note" label={t('common.description')} text={place.description} />
          </View>
        </ScrollView>
      )}
    </View>
  );
});
