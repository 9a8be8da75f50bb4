// How many items a section of the home tab shows before its see-more button.
export const MAXIMUM_LOCATION_AROUND = 6;
export const MAXIMUM_LOCATION_FAVORITE = 10;
export const MAXIMUM_INTERESTING_EXPERIENCE = 3;
export const MAXIMUM_PLAN_FASCINATING = 10;
export const MAXIMUM_PLACE_MUST_STAY = 10;
export const MAXIMUM_DISH_MUST_TRY = 10;
