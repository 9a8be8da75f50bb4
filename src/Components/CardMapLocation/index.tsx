/*
 * Draws the card of a selected place from the record that the caller hands over, and takes from
 * the store only whether the place is saved or blocked. The contents are put together first, and
 * the return then chooses between them and a notice for a blocked place. The card and the name on
 * it both lead to `open`, which calls the caller's handler or goes to the detail screen.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { SlideInDown, SlideOutDown } from 'react-native-reanimated';

import { BookmarkButton } from '@/Components/BookmarkButton';
import type { PlaceRecord } from '@/Components/CardLocation/types';
import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { ContentNotAvailable } from '@/Components/ContentNotAvailable';
import { KivButton } from '@/Components/KivButton';
import { KivIcon } from '@/Components/KivIcon';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { Loading } from '@/Components/Loading';
import { ReviewPoint } from '@/Components/ReviewPoint';
import { TouchableScale } from '@/Components/TouchableScale';
import { LOCATION_TYPE } from '@/Config/places';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { checkIsMainLocationFromKeyId, getIconLocation } from '@/State/Location';
import { LocationStoreSelectors } from '@/State/LocationStore';
import { Colors, Size, TEXT_TYPE } from '@/Themes';
import { getPriceText } from '@/Utils/prices';

import { useStyles } from './styles';

type CardMapLocationProps = {
  /**
   * Name, picture, score and price are read from here and not from the store, so the caller has to
   * pass a filled record, not just ids.
   */
  data: PlaceRecord;
  /** Takes the place of opening the place. */
  onPress?: (data: PlaceRecord) => void;
  /** Shows the way there; without it there is no such button. */
  onPressDirect?: () => void;
  loading?: boolean;
  /**
   * Comes after the card's own style and so wins over it.
   */
  style?: StyleProp<ViewStyle>;
};

/** The place whose pin is selected, over the lower part of a map. */
export const CardMapLocation = withMemo((props: CardMapLocationProps) => {
  const { data, onPress, onPressDirect, loading = false, style } = props;
  const { styles } = useStyles();
  // Decides two things: whether the record in the store counts, and whether the picture carries a
  // bookmark button or a badge with the icon of the place's type.
  const isMainPlace = !!checkIsMainLocationFromKeyId(data);
  // Runs for other places too, because a hook may not be called under a condition; their result is
  // dropped on the next line.
  const stored = useAppSelector(LocationStoreSelectors.selectLocationFromStore(data));
  // The empty object lets `isSaved` and `blocked` be read as undefined without further checks.
  const known = isMainPlace ? stored : {};
  // Either source is enough: a place that the store holds as blocked stays closed even if the
  // given record says false, and the other way round.
  const isBlocked = !!known.blocked || !!data.blocked;
  // Picked out one by one so that the bookmark button gets these five ids and nothing else of the
  // record.
  const { whereId, drinkId, foodId, stayId, spaId } = data;
  const icon = getIconLocation(data.locationType);

  // The whole record goes along to the detail screen, unlike the cards of stored places, which
  // pass a single id.
  const open = () => (onPress ? onPress(data) : push(ROUTE_NAME.LOCATION_DETAIL, { data }));
  // These are only elements: for a blocked place they are left out of the result, so none of them
  // is mounted and no picture is loaded. A personal location shows its address where other places
  // show score and price.
  const content = (
    <>
      <View style={styles.pictureBox}>
        <KivImage source={data.picture} pictureBlur={data.pictureBlur} style={styles.picture} />
        {isMainPlace ? (
          <BookmarkButton
            {...{ whereId, drinkId, foodId, stayId, spaId }}
            isActive={known.isSaved}
            style={styles.onPicture}
          />
        ) : (
          <View style={[styles.badge, { backgroundColor: icon.color }]}>
            <KivIcon name={icon.name} size={Size.width12} color={Colors.white} />
          </View>
        )}
      </View>
      <View style={styles.texts}>
        <ButtonPreventDoubleClick
          componentType="text"
          type={TEXT_TYPE.TITLE_1}
          numberOfLines={2}
          onPress={open}
        >
          {data.name}
        </ButtonPreventDoubleClick>
        {data.locationType === LOCATION_TYPE.PERSONAL_LOCATION ? (
          <KivText type={TEXT_TYPE.BODY_2} numberOfLines={2}>
            {data.address}
          </KivText>
        ) : (
          <>
            <ReviewPoint averagePoint={data.averagePoint} totalReview={data.totalReview} />
            <KivText type={TEXT_TYPE.BODY_2} numberOfLines={1}>
              {t('location.detail.price', { price: getPriceText(data) })}
            </KivText>
          </>
        )}
        {onPressDirect && (
          <KivButton type={BUTTON_TYPE.ONLY_TEXT_SMALL} style={styles.direct} onPress={onPressDirect}>
            {t('common.direct')}
          </KivButton>
        )}
      </View>
      <Loading isLoading={loading} style={styles.loading} />
    </>
  );
  // For a blocked place `disabled` stops the press on the card, and the name with its own press is
  // not drawn, so nothing is left that calls `open`.
  return (
    <TouchableScale
      entering={SlideInDown}
      exiting={SlideOutDown}
      minScale={0.98}
      activeOpacity={0.8}
      disabled={isBlocked}
      // Its buttons would be out of reach for screen readers: they open the place by its name.
      accessibilityRole="none"
      style={[styles.card, style]}
      onPress={open}
    >
      {isBlocked ? (
        <ContentNotAvailable
          content={t('location.not.available.description')}
          containerStyle={styles.closed}
        />
      ) : (
        content
      )}
    </TouchableScale>
  );
});
