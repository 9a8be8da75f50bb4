import { LOCATION_KEY_ID, LOCATION_TYPE } from '@/Config/places';
import { isEqual } from './isEqual';

const ID_FIELDS: Record<string, string | undefined> = {
  [LOCATION_TYPE.WHERE]: LOCATION_KEY_ID.WHERE,
  [LOCATION_TYPE.FOOD]: LOCATION_KEY_ID.FOOD,
  [LOCATION_TYPE.TOUR]: 'tourId',
  [LOCATION_TYPE.STAY]: LOCATION_KEY_ID.STAY,
};

/** The fields that tell one item of a plan from the others. */
export const fieldsCheckAddedPlan = ({ type }: { type?: string | null }): string[] => {
  const idField = ID_FIELDS[type ?? ''];
  return idField ? ['type', idField] : ['type'];
};

/** Whether a list holds an item: by the named fields, or by the whole content when none is named. */
export const checkHasAdded = <T extends object>(
  item: T,
  list?: readonly T[] | null,
  fields: string[] = [],
) => {
  const read = (record: T, field: string) => (record as Record<string, unknown>)[field];
  return (list ?? []).some((other) =>
    fields.length > 0
      ? fields.every((field) => read(other, field) === read(item, field))
      : isEqual(other, item),
  );
};
