import { memo, type ComponentType } from 'react';

import { isEqual } from '@/Utils/isEqual';

type Props = Record<string, unknown>;

/** Handlers must stay the same ones, records and lists need only the same content. */
export const hasSameProps = (previous: Props, next: Props) => {
  const keys = Object.keys(previous);
  return (
    keys.length === Object.keys(next).length &&
    keys.every((key) => Object.hasOwn(next, key) && isEqual(previous[key], next[key]))
  );
};

type AreEqual<View> = View extends ComponentType<infer Own> ? (previous: Own, next: Own) => boolean : never;

/** Redraws the component only when its props really change. Its type stays, type parameters included. */
export const withMemo = <View>(component: View & ComponentType<never>, areEqual?: AreEqual<View>) =>
  memo(component as ComponentType<Props>, areEqual ?? hasSameProps) as unknown as View;
