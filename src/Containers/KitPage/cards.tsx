/*
 * Shows sample cards in a horizontal row and in a masonry layout, and one block for each kind of
 * empty state. Both layouts draw from the same list through `Card`, which supplies defaults, and
 * through a small render function that may change them. The press handler of the cards raises a
 * banner with the id it is given.
 */
import { View } from 'react-native';

import { CardSimple, type CardSimpleProps } from '@/Components/CardSimple';
import { EmptyState } from '@/Components/EmptyState';
import { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import { MasonryLayout } from '@/Components/MasonryLayout';
import { ScrollHorizontalCard } from '@/Components/ScrollHorizontalCard';
import { TitleAndSeeMore } from '@/Components/TitleAndSeeMore';
import { Images, TEXT_TYPE } from '@/Themes';
import { showInfoMessage } from '@/Utils/flashMessage';

import { Section } from './Section';

const RATIO = 65 / 48;
const press = ({ id }: { id?: unknown }) => showInfoMessage({ message: `Card ${String(id)}` });

/**
 * Between them the entries cover a free one, a single price, a price range and one without a
 * picture. The masonry takes `slice(0, 3)`, so the order matters: the card without a picture stays
 * out of it by being last.
 */
const cards: (CardSimpleProps & { id: number })[] = [
  {
    id: 1,
    name: 'Lễ hội pháo hoa quốc tế Đà Nẵng bên bờ sông Hàn, mùa hè rực rỡ',
    picture: Images.onboarding_01,
    startDay: '5/3/2024',
    isFree: true,
  },
  {
    id: 2,
    name: 'Ba ngày ở Hà Giang',
    picture: Images.onboarding_02,
    titleInImage: 'Hà Giang',
    price: 2_500_000,
    startDay: '29/2',
  },
  {
    id: 3,
    name: 'Phở bò',
    icon: 'food',
    picture: Images.onboarding_03,
    minPrice: 40_000,
    maxPrice: 90_000,
    currencyId: 1,
    content: 'Nước dùng trong, bánh phở mềm, thịt bò tái hoặc chín. Ăn vào buổi sáng là ngon nhất.',
  },
  { id: 4, name: 'Without a picture' },
];

/**
 * The item is spread last, so its own props beat the defaults: `aspectRatio={1}` from `drawRinged`
 * replaces 65 / 48, about 1.35.
 */
const Card = (item: CardSimpleProps) => <CardSimple aspectRatio={RATIO} onPress={press} {...item} />;
const drawCard = (item: CardSimpleProps) => <Card {...item} />;
/**
 * Takes `startDay` out, so these cards get no date.
 */
const drawRinged = ({ startDay: _day, ...item }: CardSimpleProps) => (
  <Card {...item} aspectRatio={1} useGradientBorderForImage />
);

/** Sections of the home and region screens. */
export const Cards = () => (
  <>
    <Section title="TitleAndSeeMore" style={{ alignItems: 'stretch' }}>
      <TitleAndSeeMore
        title="Sự kiện, lễ hội sắp diễn ra quanh đây trong tháng này"
        seeMore
        onPressSeeMore={() => showInfoMessage({ message: 'More' })}
        description="Những ngày hội không nên bỏ lỡ."
      />
      <TitleAndSeeMore title="Famous places" titleType={TEXT_TYPE.HEADING_4} />
    </Section>
    <Section
      title="ScrollHorizontalCard, CardSimple"
      style={{ marginHorizontal: -16, alignItems: 'stretch' }}
    >
      <ScrollHorizontalCard data={cards} renderItem={drawCard} />
    </Section>
    <Section title="MasonryLayout" style={{ marginHorizontal: -16, alignItems: 'stretch' }}>
      <MasonryLayout data={cards.slice(0, 3)} renderItem={drawRinged} />
    </Section>
  </>
);

/**
 * Keeps the numbers of the enum and drops the names that its reverse mapping adds; the name comes
 * back for the title through `EMPTY_STATE_TYPE[kind]`.
 */
const KINDS = Object.values(EMPTY_STATE_TYPE).filter((kind) => typeof kind === 'number');

/** What lists show when they are empty. */
export const EmptyStates = () =>
  KINDS.map((kind) => (
    <Section key={kind} title={EMPTY_STATE_TYPE[kind]} style={{ alignItems: 'stretch' }}>
      <View>
        <EmptyState type={kind} />
      </View>
    </Section>
  ));
