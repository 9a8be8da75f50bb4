import { ContributeActions } from './Contribute';
import { CreatePlanActions, type LocationAddedList } from './CreatePlan';
import { PersonalLocationActions } from './PersonalLocation';
import { StartupActions } from './Startup/slice';
import { inWorld, type Phone } from './testWorld';
import { TextDraftActions, TextDraftSelectors } from './TextDraft';
import { until } from './until';
import { VoucherActions } from './Voucher';

type World = Parameters<Parameters<typeof inWorld>[0]>[0]['world'];

const NAME = 'Nhà Linh';
const medias = [{ uri: 'file:///bay.jpg', resourceType: 'IMAGE' }];
const point = { name: NAME, latitude: 16.05, longitude: 108.2 };
const rows = [
  { isMilestone: true, listId: 'day', milestone: 0, totalLocation: 1 },
  { id: 12, whereId: 12, locationType: 'WHERE', listId: 'place', milestone: 0, hour: '08:00' },
] as LocationAddedList;

type Make = (world: World) => Parameters<Phone['ask']>[0];
const kinds: [name: string, mutation: string, Make, count: (world: World) => number][] = [
  [
    'plan',
    'createPlan',
    () => CreatePlanActions.createPlanRequest({ planName: NAME, totalDay: 1, locationAddedList: rows }),
    ({ plans }) => plans.where(({ planName }) => planName === NAME).length,
  ],
  [
    'place',
    'createLocations',
    () =>
      ContributeActions.createLocationRequest({
        // Nobody stands still.
        input: { ...point, medias, checkInLocationType: 'FOOD', currentLatitude: Math.random() },
      }),
    ({ places }) => places.FOOD.where(({ name }) => name === NAME).length,
  ],
  [
    'price',
    'createGoods',
    ({ regions }) =>
      ContributeActions.createContributeItemRequest({
        name: NAME,
        price: 5000,
        currencyId: 1,
        measurementId: 1,
        adId: regions.find(({ level }) => level === 2)!.id,
        medias,
      }),
    ({ goods }) => goods.where(({ name }) => name === NAME).length,
  ],
  [
    'voucher',
    'createVoucher',
    () => VoucherActions.createVoucherRequest({ input: { name: NAME, medias, typeOfVoucher: ['FOOD'] } }),
    ({ vouchers }) => vouchers.where(({ name }) => name === NAME).length,
  ],
  [
    'place of one’s own',
    'createLocations',
    () => PersonalLocationActions.createLocationRequest({ input: { ...point, medias } }),
    ({ personalPlaces }) => personalPlaces.where(({ name }) => name === NAME).length,
  ],
];

test.each(kinds)('a %s whose answer is lost is made once, and another one on purpose', async (...given) => {
  const [, mutation, make, count] = given;
  await inWorld(async ({ world }, open) => {
    const device = new Map<string, string>();
    const phone = await open(1, device);
    const subject = 'form';
    const keep = (key: string, name: string) =>
      phone.dispatch(TextDraftActions.keepForm({ key, draft: { name, medias, loading: true } as never }));
    const send = (from = phone) => {
      const request = make(world);
      return from.ask({ ...request, payload: { ...request.payload, subject } });
    };
    const loseAnswer = async () => {
      world.obstruct(`ANSWER ${mutation}`, { drop: true });
      await expect(send()).rejects.toBeInstanceOf(Error);
    };
    await send();
    expect(count(world)).toBe(1);

    // The form is still open: its button finds it.
    keep(subject, NAME);
    keep(`${subject}+`, 'Another');
    await loseAnswer();
    await send();
    expect(count(world)).toBe(2);

    // The app ends, and the pictures are gone: what has arrived no longer waits for the next form.
    await loseAnswer();
    await phone.leave();
    const next = await open(undefined, device);
    const getNames = () => next.read(TextDraftSelectors.selectForms(subject)).map(([, { name }]) => name);
    next.dispatch(StartupActions.startup());
    await until(() => getNames().length === 1);
    expect([getNames(), count(world)]).toEqual([['Another'], 3]);

    world.obstruct(mutation, { drop: true });
    await expect(send(next)).rejects.toBeInstanceOf(Error);
    await send(next);
    expect(count(world)).toBe(4);
  })();
});

// The form of a plan shows that another one is on its way.
test.each(kinds.slice(1))('a second %s need not wait for the first', async (...given) => {
  const [, , make, count] = given;
  await inWorld(async ({ world }, open) => {
    const phone = await open(1);
    const { type, payload } = make(world);
    const send = (subject: string) => phone.ask({ type, payload: { ...payload, subject } });
    await Promise.all(['form', 'form+'].map(send));
    expect(count(world)).toBe(2);
  })();
});
