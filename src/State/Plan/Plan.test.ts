import { HomeMapRegionActions } from '../HomeMapRegion/actions';
import type { RegionRecord } from '../HomeMapRegion/formatters';
import { PostActions, PostSelectors } from '../Post';
import { inWorld, type Phone } from '../testWorld';
import { until } from '../until';
import { formatSuggestedPlans, PlanActions as A, PlanSelectors as S } from '.';

const [LINH, MINH] = [1, 2];

const plansOf = (phone: Phone, userId: number) =>
  phone.read(S.selectListPlanByUserId(userId)).map(({ id }) => phone.read(S.selectPlanById(id)));

test(
  'everybody sees of a user what is meant for them, page by page',
  inWorld(async ({ world }, open) => {
    const [linh, minh, guest] = [await open(LINH), await open(MINH), await open()];
    const written = (userId: number) => world.plans.where((plan) => plan.userId === userId);
    const idsOf = (phone: Phone, userId: number) => plansOf(phone, userId).map(({ id }) => id);

    await linh.ask(A.getListPlanRequest({ userId: LINH }));
    await Promise.all([
      linh.ask(A.getListPlanRequest({ userId: LINH, offset: 15 })),
      linh.ask(A.getListPlanRequest({ userId: MINH })),
    ]);
    await linh.ask(A.getListPlanRequest({ userId: LINH, offset: 30 }));
    const newestFirst = written(LINH).toSorted(
      (a, b) => b.createdAt.localeCompare(a.createdAt) || b.id - a.id,
    );
    expect(idsOf(linh, LINH)).toEqual(newestFirst.map(({ id }) => id));
    expect(linh.read(S.selectCountListPlanByUserId(LINH))).toBe(written(LINH).length);

    const kinds = (phone: Phone, userId: number) => [
      ...new Set(plansOf(phone, userId).map(({ status, accessType }) => `${status} ${accessType}`)),
    ];
    expect(kinds(linh, MINH).sort()).toEqual(['COMPLETED FOLLOW', 'COMPLETED PUBLIC']);
    await minh.ask(A.getListPlanRequest({ userId: MINH }));
    expect(idsOf(minh, MINH)).toHaveLength(written(MINH).length);
    await guest.ask(A.getListPlanRequest({ userId: MINH }));
    expect(kinds(guest, MINH)).toEqual(['COMPLETED PUBLIC']);

    const hidden = written(MINH).find(({ accessType }) => accessType === 'PRIVATE')!;
    await expect(linh.ask(A.getPlanRequest({ planId: hidden.id }))).rejects.toThrow('OBJECT_NOT_FOUND');
    expect(linh.read(S.selectLoadingPlan(hidden.id))).toBe(false);
    const taken = A.updatePlanRequest({ planId: written(MINH)[0]!.id, accessType: 'PUBLIC' });
    await expect(linh.ask(taken)).rejects.toThrow('PERMISSION_DENIED');
  }),
);

test(
  'the audience chosen last is the one that stays; a deleted plan leaves its list once',
  inWorld(async ({ world }, open) => {
    const phone = await open(LINH);
    await phone.ask(A.getListPlanRequest({ userId: LINH }));
    const planId = phone.read(S.selectListPlanByUserId(LINH))[0]!.id;
    const total = phone.read(S.selectCountListPlanByUserId(LINH));

    world.obstruct('updatePlan', { delay: 200 });
    await Promise.all([
      phone.ask(A.updatePlanRequest({ planId, accessType: 'FOLLOW' })),
      phone.ask(A.updatePlanRequest({ planId, accessType: 'PRIVATE' })),
    ]);
    expect(world.plans.need(planId).accessType).toBe('PRIVATE');
    expect(phone.read(S.selectPlanById(planId)).accessType).toBe('PRIVATE');

    world.obstruct('deletePlan', { refuse: 'OUT_OF_ORDER' });
    await expect(phone.ask(A.deletePlanRequest({ planId }))).rejects.toThrow('OUT_OF_ORDER');
    expect(phone.read(S.selectCountListPlanByUserId(LINH))).toBe(total);
    const deleted = phone.ask(A.deletePlanRequest({ planId }));
    await expect(phone.ask(A.deletePlanRequest({ planId }))).rejects.toThrow('still on its way');
    expect(phone.read(S.selectLoadingDeletePlan)).toBe(true);
    await deleted;
    expect(phone.read(S.selectCountListPlanByUserId(LINH))).toBe(total - 1);
    expect(phone.read(S.selectListPlanByUserId(LINH)).some(({ id }) => id === planId)).toBe(false);
    expect(phone.read(S.selectPlanById(planId))).toEqual({});
  }),
);

test(
  'a post shows the plan that it shares as it is now, and no more once that is deleted',
  inWorld(async ({ world }, open) => {
    const phone = await open(LINH);
    const { id, planId } = world.posts.find(
      (post) => post.postType === 'SHARE_PLAN' && post.creatorId === LINH && !!world.plans.get(post.planId),
    )!;
    const shown = () => phone.read(PostSelectors.selectPostById(id));
    phone.dispatch(PostActions.getPostById(id));
    await until(() => !!shown()?.plan);
    const { tasks } = shown()!.plan!;

    await phone.ask(A.updatePlanRequest({ planId: planId!, accessType: 'PRIVATE' }));
    expect(shown()).toMatchObject({ plan: { accessType: 'PRIVATE', tasks }, planData: { id: planId } });
    await phone.ask(A.deletePlanRequest({ planId: planId! }));
    expect([shown()!.plan, shown()!.planData]).toEqual([undefined, undefined]);
  }),
);

test(
  'a region and a whole plan each leave what only the other one tells',
  inWorld(async ({ world }, open) => {
    const phone = await open(LINH);
    const { id: planId, planName } = world.plans.find(({ userId }) => userId === LINH)!;
    await phone.ask(A.getPlanRequest({ planId }));
    const known = phone.read(S.selectPlanById(planId));
    const suggest = (id: number, name: string) => {
      const mediaContents = { url: `cover-${name}`, urlBlur: 'blur' };
      const plan = { id, planName: name, totalDay: 2, mediaContents, tasks: [{}, {}, {}, {}, {}, {}, {}] };
      const { planList, planJson } = formatSuggestedPlans([plan as never]);
      const data = { plan: planList, planJson, eventFestivalJson: {}, transportJson: {} } as RegionRecord;
      phone.dispatch(HomeMapRegionActions.getRegionDataByAdCodeSuccess({ adId: 5, data }));
    };
    suggest(planId, 'Renamed');
    const { tasks, accessType, userId } = known;
    expect(known).toMatchObject({ name: planName, totalDay: 2, totalLocations: 7 });
    const shown = { name: 'Renamed', picture: 'cover-Renamed', tasks, accessType, userId };
    expect(phone.read(S.selectPlanById(planId))).toMatchObject(shown);
    suggest(9999, 'New here');
    expect(phone.read(S.selectPlanById(9999))).toMatchObject({ name: 'New here', totalLocations: 7 });

    const covered = { name: planName, picture: 'cover-Renamed', pictureBlur: 'blur' };
    for (const read of [
      A.getPlanRequest({ planId }),
      A.getListPlanRequest({ userId: LINH }),
      A.updatePlanRequest({ planId, accessType: 'PRIVATE' }),
    ]) {
      await phone.ask(read);
      expect(phone.read(S.selectPlanById(planId))).toMatchObject(covered);
    }
  }),
);
