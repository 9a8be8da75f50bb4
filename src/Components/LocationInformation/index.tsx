import { View, type StyleProp, type ViewStyle } from 'react-native';

import { BookmarkButton } from '@/Components/BookmarkButton';
import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivText } from '@/Components/KivText';
import { MediaLayout } from '@/Components/MediaLayout';
import { MentionText } from '@/Components/MentionText';
import { ReviewPoint } from '@/Components/ReviewPoint';
import { VisitedButton } from '@/Components/VisitedButton';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t, type TextKey } from '@/Locales';
import { getTypeOfLocation, type LocationRecord } from '@/State/Location';
import { Colors, TEXT_TYPE } from '@/Themes';
import { isNilOrEmpty } from '@/Utils/isNilOrEmpty';
import { gotoPhoneCall, openBrowser } from '@/Utils/links';
import { getPriceText } from '@/Utils/prices';

import { Fact } from './Fact';
import { getShownMedias } from './getShownMedias';
import { useStyles } from './styles';

type LocationInformationProps = {
  data?: LocationRecord;
  /** From when to when it takes place. */
  dates?: string;
  /** How much of the description stands there until "See more" is pressed. */
  descriptionLines?: number;
  /** False leaves out the buttons to check in and to save. */
  showAction?: boolean;
  onPressAddress?: () => void;
  /** Called when the user wants to rate the place after a check-in; without it the page of the place opens. */
  onRating?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

const name = (key: TextKey, text?: string | null) => text && `${t(key)}: ${text}`;

/** All that is told of a place. */
export const LocationInformation = withMemo((props: LocationInformationProps) => {
  const { data = {}, dates, descriptionLines, showAction = true } = props;
  const { onPressAddress, onRating, containerStyle } = props;
  const { styles } = useStyles();
  const { whereId, drinkId, foodId, stayId, spaId, address, phone, website, priceListURL, menuURL } = data;
  const ids = { whereId, drinkId, foodId, stayId, spaId };
  const medias = getShownMedias(data);
  const type = getTypeOfLocation(data);
  const button = { ...ids, style: styles.action, iconStyle: styles.actionIcon };
  return (
    <View style={containerStyle}>
      <MediaLayout mediaList={medias} />
      <View style={styles.texts}>
        {showAction && (
          <View style={[styles.actions, medias.length > 0 && styles.raised]}>
            <VisitedButton {...button} isActive={data.isVisited} onRating={onRating} />
            <BookmarkButton {...button} isActive={data.isSaved} />
          </View>
        )}
        <KivText
          type={TEXT_TYPE.HEADING_3}
          accessibilityRole="header"
          style={showAction && medias.length === 0 && styles.beside}
        >
          {data.name}
        </KivText>
        {!!type && <KivText style={styles.type}>{`(${type})`}</KivText>}
        {/* Nobody reviews an event. */}
        {!isNilOrEmpty(data.averagePoint) && !isNilOrEmpty(data.totalReview) && (
          <ReviewPoint averagePoint={data.averagePoint} totalReview={data.totalReview} />
        )}
        {!!address && (
          <ButtonPreventDoubleClick
            ignoreHitSlop
            disabled={!onPressAddress}
            accessibilityRole={onPressAddress ? 'button' : 'text'}
            accessibilityLabel={name('common.address', address) ?? undefined}
            style={styles.address}
            onPress={onPressAddress}
          >
            <KivText numberOfLines={3}>
              {`${t('common.address')}: `}
              <KivText color={onPressAddress && Colors.azureRadiance}>{address}</KivText>
            </KivText>
          </ButtonPreventDoubleClick>
        )}
        <View style={styles.line} />
        <View>
          <Fact icon="tag-price-outline">{getPriceText(data)}</Fact>
          <Fact icon="clock-outline">{data.textTime}</Fact>
          <Fact icon="call-outline" onPress={() => gotoPhoneCall(phone)}>
            {phone}
          </Fact>
          <Fact icon="earth-outline" onPress={() => void openBrowser(website)}>
            {name('common.website', website)}
          </Fact>
          <Fact icon="note-outline" onPress={() => void openBrowser(priceListURL)}>
            {name('common.service.price', priceListURL)}
          </Fact>
          <Fact icon="note-outline" onPress={() => void openBrowser(menuURL)}>
            {name('common.menu', menuURL)}
          </Fact>
          <Fact icon="calendar-outline">{dates}</Fact>
        </View>
        {!!data.description && (
          <MentionText
            content={data.description}
            numberOfLines={descriptionLines}
            textStyleProps={styles.description}
          />
        )}
      </View>
    </View>
  );
});
