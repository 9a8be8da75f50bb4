import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import Animated, { ZoomInRotate } from 'react-native-reanimated';

import { AvatarUser } from '@/Components/AvatarUser';
import { Header } from '@/Components/Header';
import { HeaderAction } from '@/Components/Header/HeaderAction';
import { KivText } from '@/Components/KivText';
import { LocationInformation } from '@/Components/LocationInformation';
import { RecordGone } from '@/Components/RecordGone';
import { Rating } from '@/Components/Rating';
import { RecordPlace } from '@/Components/RecordPlace';
import { ErrorCode } from '@/Config/errorCodes';
import { POST_TYPE, SHOW_ON_MODE } from '@/Config/posts';
import { FORMAT_DATE_TO_SHOW_LONG } from '@/Constants/dateFormats';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useRecord } from '@/HOOK/useRecord';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { checkIsMainLocationFromKeyId, getPlaceKey } from '@/State/Location';
import { Colors, Device, Size, TEXT_TYPE } from '@/Themes';
import { formatToday } from '@/Utils/dates';

import type { Props } from '.';
import { getReviewedPlace } from './reviewedPlace';

const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  page: { _paddingBottom: Device.BOTTOM_BAR_HEIGHT + Size.width20 },
  author: { margin: 12 },
  title: { textAlign: 'center', marginTop: 12, marginBottom: 16 },
  rating: { marginHorizontal: 12, backgroundColor: Colors.white },
  info: { margin: 12 },
  continue: { minHeight: 44, paddingHorizontal: 8 },
}));

const FIRST_RATING = 50;
const ENTERING = ZoomInRotate.delay(200);

/** The second step of a review: how good was it? */
export const ReviewLocation = withMemo((props: Props) => {
  const { data, postId, locationDetail, currentUser, avatar } = props;
  const { styles } = useStyles();
  const [rattingPoints, setRating] = useState(props.rattingPoint ?? FIRST_RATING);
  const isMainLocation = !!checkIsMainLocationFromKeyId(data);
  const { id, keyId } = getPlaceKey(data);
  const { storeId, transportId } = data;
  const load = useRecord([keyId, id, storeId, transportId].join('-'), (callback) => {
    if (isMainLocation) props.getLocationDetail({ [keyId]: id, callback });
    else if (storeId) props.getStore({ id: storeId, callback });
    else if (transportId) props.getTransport({ id: transportId, callback });
    else callback(new Error(ErrorCode.OBJECT_NOT_FOUND));
  });
  const location = getReviewedPlace(data, isMainLocation ? locationDetail : props.otherDetail);
  const isClosed = load.isGone || (isMainLocation && !!locationDetail.blocked);
  const isReady = !!location?.name && !isClosed;
  const goOn = () =>
    push(ROUTE_NAME.CREATE_POST, {
      rattingPoints,
      postIdEdit: postId,
      postType: POST_TYPE.REVIEW,
      showOnMode: SHOW_ON_MODE.COMMUNITY,
      location,
    });
  return (
    <View style={styles.screen}>
      <Header
        title={t('create.review')}
        RightComponent={
          <Animated.View entering={ENTERING}>
            <HeaderAction disabled={!isReady} onPress={goOn}>
              {t('common.continue')}
            </HeaderAction>
          </Animated.View>
        }
      />
      {isClosed ? (
        <RecordGone content={t('location.not.available.description')} />
      ) : (
        <ScrollView contentContainerStyle={styles.page}>
          <AvatarUser
            name={currentUser?.name}
            urlAvatar={avatar}
            date={formatToday(FORMAT_DATE_TO_SHOW_LONG())}
            containerStyle={styles.author}
          />
          <KivText type={TEXT_TYPE.HEADING_4} accessibilityRole="header" style={styles.title}>
            {t('location.your.review')}
          </KivText>
          <Rating
            values={[rattingPoints]}
            onValuesChangeFinish={([score = 0]) => setRating(score)}
            containerStyle={styles.rating}
          />
          {!isMainLocation && !isReady && <RecordPlace load={load} />}
          {isMainLocation && (
            <>
              <KivText type={TEXT_TYPE.TITLE_1} accessibilityRole="header" style={styles.info}>
                {t('common.location.info.review')}
              </KivText>
              {locationDetail.id ? (
                <LocationInformation data={locationDetail} showAction={false} />
              ) : (
                <RecordPlace load={load} />
              )}
            </>
          )}
        </ScrollView>
      )}
    </View>
  );
});
