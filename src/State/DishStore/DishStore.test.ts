/*
 * Runs the dish requests of a simulated phone against a test world and reads the results back
 * through the selectors. It covers a found and a missing dish, two lists loaded at once, a second
 * page, and a refused reload.
 */
import { LocationStoreSelectors } from '../LocationStore';
import { inWorld } from '../testWorld';
import { DishStoreActions as A, DishStoreSelectors as S } from '.';

test(
  'a dish and the places that serve it, those of each dish in a list of their own',
  inWorld(async ({ world }, open) => {
    const phone = await open();
    const [dish, other] = [world.dishes.need(1), world.dishes.need(2)];
    const ask = (dishId: number, offset?: number) =>
      phone.ask(A.getFoodListByDishRequest({ dishId, offset }));
    const getList = (id: number) => phone.read(S.selectFoodListByDish(id));

    await phone.ask(A.getDishByIdRequest({ id: dish.id }));
    expect(phone.read(S.selectDishById(dish.id))).toMatchObject({
      name: dish.name,
      picture: expect.stringContaining('/media-store/'),
      medias: [{ resourceType: 'IMAGE' }],
    });
    await expect(phone.ask(A.getDishByIdRequest({ id: 999 }))).rejects.toThrow('OBJECT_NOT_FOUND');

    // The delay keeps both first pages under way together, so a mix-up between the two dishes
    // would show.
    world.obstruct('getRestaurantByDishId', { delay: 300 });
    await Promise.all([ask(dish.id), ask(other.id)]);
    await ask(dish.id, 10);
    // The page at offset 10 is added to the first ten entries, which makes 20.
    expect(getList(dish.id)).toHaveLength(20);
    expect(phone.read(S.selectFoodListByDishTotal(dish.id))).toBeGreaterThan(20);
    expect([dish.id, other.id].map((id) => phone.read(S.selectFoodListByDishLoading(id)))).toEqual([
      false,
      false,
    ]);
    // Entries are keys into the location store, so their full records must be there as well.
    for (const entry of [...getList(dish.id), ...getList(other.id)])
      expect(phone.read(LocationStoreSelectors.selectLocationFromStore(entry))).toMatchObject({
        foodId: entry.id,
        locationType: 'FOOD',
      });

    // A refused reload of the first page must not empty the list.
    world.obstruct('getRestaurantByDishId', { refuse: 'OUT_OF_ORDER' });
    await expect(ask(dish.id)).rejects.toThrow('OUT_OF_ORDER');
    expect(getList(dish.id)).toHaveLength(20);
  }),
);
