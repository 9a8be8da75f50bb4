import { type ComponentType } from 'react';
import { connect } from 'react-redux';
import type { Dispatch } from 'redux';

/* oxlint-disable typescript/no-explicit-any -- the tables mix selectors and creators of all domains */
type Selectors = Record<string, (store: any) => unknown>;
type StateMapping = (store: any, ownProps: any) => object;
type Creators = Record<string, (payload: any) => unknown>;
type ActionMapping = (dispatch: Dispatch, ownProps: any) => object;

type SelectedProps<S> = S extends StateMapping
  ? ReturnType<S>
  : { [K in keyof S]: S[K] extends (store: any) => infer Value ? Value : never };
type ActionProps<A> = A extends ActionMapping
  ? ReturnType<A>
  : {
      [K in keyof A]: A[K] extends (...payload: infer Payload) => unknown
        ? (...payload: Payload) => void
        : never;
    };

/** The props that the two tables give a component. */
export type BoundProps<S, A = object> = SelectedProps<S> & ActionProps<A>;

/** A view may leave out bound props; those it takes must accept what the tables give. */
type Fitting<P, Bound> =
  Pick<Bound, keyof Bound & keyof P> extends Pick<P, keyof Bound & keyof P>
    ? ComponentType<P>
    : ComponentType<Omit<P, keyof Bound> & Bound>;

const isEmpty = (table: object | null | undefined) =>
  !table || (typeof table !== 'function' && Object.keys(table).length === 0);

const toStateMapping = (selectors: Selectors) => (store: unknown) =>
  Object.fromEntries(Object.entries(selectors).map(([name, select]) => [name, select(store)]));

const toActionMapping = (creators: Creators) => (dispatch: (action: any) => unknown) =>
  Object.fromEntries(
    Object.entries(creators).map(([name, create]) => [
      name,
      (payload: unknown) => void dispatch(create(payload)),
    ]),
  );

/**
 * Binds a component to the store by two plain tables: prop name to selector and prop name to action
 * creator. Without any entry the component itself comes back.
 */
export const connectV2 =
  <S extends Selectors | StateMapping, A extends Creators | ActionMapping = Record<never, never>>(
    selectors?: S | null,
    creators?: A | null,
    mergeProps?: ((selected: any, actions: any, ownProps: any) => object) | null,
    options?: { forwardRef?: boolean },
  ) =>
  <P>(view: Fitting<P, BoundProps<S, A>>): ComponentType<Omit<P, keyof BoundProps<S, A>>> => {
    if (isEmpty(selectors) && isEmpty(creators)) return view as ComponentType<any>;
    const mapState = typeof selectors === 'function' ? selectors : toStateMapping(selectors ?? {});
    const mapActions = typeof creators === 'function' ? creators : creators && toActionMapping(creators);
    return (connect as any)(mapState, mapActions, mergeProps, options)(view);
  };
