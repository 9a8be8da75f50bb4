/*
 * Shows the place components against fixed sample data, so that they can be looked at and pressed
 * without real places behind them. Two screens come from here: one lays a list of cards in a sheet
 * over a map, the other is a column of titled sections. Both draw on the one PLACES array, and
 * presses mostly end in a flash message from tell. Most samples go to the components as props, but
 * STORED is also put into the location store by an effect, and the form sections share one form
 * object.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import {
  BlockedLine,
  BookmarkButton,
  CardGoods,
  CardLocation,
  CardLocationInfoInside,
  CardLocationLandscape,
  CardMapLocation,
  GoodsInformation,
  KivList,
  ListCategory,
  LocationInformation,
  LockCover,
  Map,
  MoreButton,
  OwnerMenu,
  PlaceSheet,
  SendingLine,
  VerifyNotice,
  VisitedButton,
  YourReview,
} from '@/Components';
import { CurrencyField } from '@/Components/CurrencyField';
import { MenuButton } from '@/Components/MenuButton';
import { PlaceAddress, PlaceMedia, PlaceName, PlacePoint, type PlaceValues } from '@/Components/PlaceForm';
import type { PlaceRecord } from '@/Components/CardLocation';
import { useSheetScroller } from '@/Components/PlaceSheet';
import { AroundDestination } from '@/Containers/TabHome/components/AroundDestination';
import { useAppDispatch } from '@/HOOK/useAppStore';
import { useForm } from '@/HOOK/useForm';
import { getFinalAddress } from '@/State/Location';
import { LocationStoreActions } from '@/State/LocationStore';
import { Images } from '@/Themes';
import { showInfoMessage } from '@/Utils/flashMessage';

import { Section } from './Section';

const at = (latitude: number, longitude: number) => ({ latitude, longitude });
/**
 * Each entry stands for a case the cards must draw: a free visited place, a bookmarked one with a
 * very long name and a price range, a personal one with an address, and a blocked one without
 * latitude and longitude. The first two both have id 1 and differ in locationType, so id alone
 * does not tell these entries apart. Places() also takes them by position, so their order matters.
 */
const PLACES = [
  {
    ...at(16.0612, 108.2277),
    id: 1,
    locationType: 'WHERE',
    whereId: 1,
    name: 'Cầu Rồng',
    picture: Images.onboarding_01,
    averagePoint: 87,
    totalReview: 1500,
    isFree: true,
    isVisited: true,
  },
  {
    ...at(16.0471, 108.2068),
    id: 1,
    locationType: 'FOOD',
    foodId: 1,
    name: 'Quán mì Quảng của bà Mua, nơi người Đà Nẵng ăn sáng từ ba mươi năm nay',
    picture: Images.onboarding_02,
    averagePoint: 92,
    totalReview: 12,
    minPrice: 35_000,
    maxPrice: 90_000,
    currencyId: 1,
    isBookmarked: true,
  },
  {
    ...at(16.07, 108.215),
    id: 3,
    locationType: 'PERSONAL_LOCATION',
    name: 'Nhà bà ngoại',
    picture: Images.onboarding_03,
    address: '12 Lê Lợi, Hải Châu, Đà Nẵng',
  },
  { id: 4, locationType: 'STAY', stayId: 4, name: 'Without a position', blocked: true },
];
/** For cards that read their place from the store; no place of the services has its id. */
const STORED = {
  whereId: 990_001,
  locationType: 'WHERE',
  name: 'Cầu Rồng',
  picture: Images.onboarding_01,
  averagePoint: 87,
  totalReview: 1500,
  isFree: true,
  address: 'Hải Châu, Đà Nẵng',
} as const;
/**
 * Both prices are equal here, the case of a single price, while the food place above has a range
 * from 35,000 to 90,000.
 */
const GOODS = {
  id: 1,
  name: 'Cà phê sữa đá',
  picture: Images.onboarding_03,
  minPrice: 25_000,
  maxPrice: 25_000,
  currencyId: 1,
};
const KINDS = [
  { id: 'all', title: 'common.all.num', counter: 3 },
  { id: 'where', title: 1, iconName: 'map' },
  { id: 'food', title: 1, iconName: 'chef-hat' },
] as const;
/**
 * Kept outside the component, so the form gets the same starting object on each render.
 */
const NEW: PlaceValues = { name: '', userInput: '', allowEdit: false, description: '', medias: [] };
/**
 * Takes the message first and returns the handler: tell('Card') shows nothing until the returned
 * function is pressed. The handler ignores what it is called with, so it fits callbacks of
 * different shapes.
 */
const tell = (message: string) => () => showInfoMessage({ message });

/**
 * The sheet calls this with the height it keeps at the least, and the map gets that number. As a
 * module function it keeps one identity, whatever state changes in PlaceMaps.
 */
const drawMap = (minBottomSheetHeight: number) => (
  <Map data={PLACES} isShowVisited isShowBookmarked minBottomSheetHeight={minBottomSheetHeight} />
);

/**
 * Repeats the first three places four times and leaves out the blocked one. The id is written
 * after the spread so that it replaces the copied one: index 4 gives the food place with id 4.
 * Other ids, such as whereId, stay repeated.
 */
const ROWS = Array.from({ length: 12 }, (_, index) => ({ ...PLACES[index % 3]!, id: index }));
/**
 * A width of 46% and a margin of 2% on both sides make 50%, so two cards fill a row of the
 * two-column list.
 */
const drawRow = ({ item }: { item: PlaceRecord }) => (
  <CardLocation item={item} containerStyle={{ width: '46%', margin: '2%' }} onPress={tell('Card')} />
);

/** A map under a sheet, as places and personal maps have it. */
export function PlaceMaps() {
  // Moves the mark in the category strip and nothing else: ROWS is not filtered by it. The first
  // value must be an id from KINDS for a category to be marked at the start.
  const [kind, setKind] = useState('all');
  // Ties the list to the sheet: the list scrolls in the component this hook returns instead of in
  // its own.
  const renderScroller = useSheetScroller();
  return (
    <View style={{ flex: 1 }}>
      <PlaceSheet
        renderMap={drawMap}
        topGap={68}
        hasSwipeGuide
        overlay={<ListCategory data={KINDS} selectedId={kind} onChange={setKind} />}
      >
        <KivList
          data={ROWS}
          numColumns={2}
          renderItem={drawRow}
          renderScrollComponent={renderScroller}
          onRefresh={tell('Refresh')}
        />
      </PlaceSheet>
    </View>
  );
}

export function Places() {
  // The check returns an object of messages by field, empty when there is no complaint. NEW has an
  // empty name, so the untouched form yields { name: 'Name it' }; one typed character gives {}.
  const form = useForm(NEW, ({ name }) => (name ? {} : { name: 'Name it' }) as Record<string, string>);
  // Names follow the order of PLACES. Moving an entry there changes which case each section below
  // shows.
  const [where, food, own, blocked] = PLACES;
  const dispatch = useAppDispatch();
  useEffect(() => {
    // The nesting is the kind of place first, then its id, so the key must agree with the
    // locationType and whereId inside STORED. Effects run after the first render, so a card that
    // reads the store may draw once before this place is there.
    dispatch(LocationStoreActions.addLocationJson({ data: { WHERE: { [STORED.whereId]: STORED } } }));
  }, [dispatch]);
  // Several sections repeat a component to set its states side by side, such as AroundDestination
  // loading and loaded, or SendingLine posting, failed and gone. In OwnerMenu, onDelete receives a
  // function and calls it at once, as a deletion that ends immediately would. PlacePoint turns the
  // chosen point into a userInput value, which is a field of the same form that PlaceAddress gets.
  return (
    <>
      <Section title="CardLocation" style={{ flexDirection: 'row', flexWrap: 'wrap' }}>
        <CardLocation item={where} containerStyle={{ width: 160 }} onPress={tell('Card')}>
          <BookmarkButton whereId={1} isActive />
          <VisitedButton whereId={1} />
        </CardLocation>
        <CardLocation item={food} containerStyle={{ width: 160 }} onPress={tell('Card')}>
          <MoreButton onPress={tell('Menu')} />
        </CardLocation>
        <CardLocation
          item={blocked}
          disabled
          containerStyle={{ width: 160 }}
          OverlayImageComponent={LockCover}
        >
          <BlockedLine />
        </CardLocation>
        <CardGoods item={GOODS} containerStyle={{ width: 160 }} onPress={tell('Goods')} />
      </Section>
      <Section title="CardLocationLandscape, CardLocationInfoInside" style={{ alignItems: 'stretch' }}>
        <CardLocationLandscape item={STORED} />
        <CardLocationInfoInside item={STORED} containerStyle={{ width: 230 }} />
      </Section>
      <Section title="AroundDestination" style={{ alignItems: 'stretch' }}>
        <AroundDestination total={7} loading />
        <AroundDestination total={7} location={[]}>
          <CardLocation item={food} containerStyle={{ width: 160 }} onPress={tell('Card')} />
        </AroundDestination>
      </Section>
      <Section title="CardMapLocation" style={{ marginHorizontal: -8 }}>
        <CardMapLocation data={food!} onPressDirect={tell('Directions')} />
        <CardMapLocation data={own!} />
        <CardMapLocation data={where!} loading />
        <CardMapLocation data={blocked!} />
      </Section>
      <Section title="MenuButton, OwnerMenu, VerifyNotice" style={{ alignItems: 'stretch' }}>
        <MenuButton onPress={tell('Menu')} />
        <OwnerMenu
          kind="LOCATION"
          creatorId={1}
          ids={{ whereId: 1 }}
          onEdit={tell('Edit')}
          onDelete={(end) => end()}
        />
        <VerifyNotice kind="LOCATION" verifyStatus="REQUESTED" />
        <VerifyNotice
          kind="LOCATION"
          verifyStatus="REJECTED"
          reasonKey="DUPLICATE,POLICY"
          reason="Xem địa điểm số 12."
        />
        <VerifyNotice kind="GOODS" verifyStatus="EDIT_REQUESTED" />
      </Section>
      <Section title="SendingLine" style={{ alignItems: 'stretch' }}>
        <SendingLine status="POSTING" onRetry={tell('Retry')} />
        <SendingLine status="FAILURE" onRetry={tell('Retry')} onDelete={tell('Delete')} />
        <SendingLine status="GONE" onRetry={tell('Retry')} onDelete={tell('Delete')} />
      </Section>
      <Section title="PlaceForm" style={{ alignItems: 'stretch' }}>
        <PlaceName form={form} step={1} />
        <PlacePoint form={form} step={2} readAddress={(point) => ({ userInput: getFinalAddress(point) })} />
        <PlaceAddress form={form} step={3} />
        <PlaceMedia form={form} step={4} />
      </Section>
      <Section title="CurrencyField">
        <CurrencyField value="1" onChange={(currencyId) => showInfoMessage({ message: currencyId })} />
      </Section>
      <Section title="LocationInformation, GoodsInformation, YourReview" style={{ alignItems: 'stretch' }}>
        <LocationInformation data={{ name: 'Cầu Rồng', address: 'Đà Nẵng', whereId: 1 }} />
        <GoodsInformation goods={GOODS} />
        <YourReview whereId={1} />
      </Section>
    </>
  );
}
