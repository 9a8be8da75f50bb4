import { memo, useContext, type ComponentType, type ReactNode } from 'react';

import { isEqual } from '@/Utils/isEqual';

import { LanguageContext } from './language';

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

/**
 * Redraws the component only when its props really change, and when the app speaks another language. Its type
 * stays, type parameters included.
 */
export const withMemo = <View>(component: View & ComponentType<never>, areEqual?: AreEqual<View>) => {
  const draw = component as unknown as (props: Props) => ReactNode;
  const Memoised = (props: Props) => {
    useContext(LanguageContext);
    return draw(props);
  };
  return memo(Memoised, areEqual ?? hasSameProps) as unknown as View;
};
