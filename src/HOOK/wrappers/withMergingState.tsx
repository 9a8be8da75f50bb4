import type { ComponentProps, ComponentType } from 'react';

import { useMergingState } from '../useMergingState';

type Merge<State> = ReturnType<typeof useMergingState<State & object>>[1];

/** Gives a component a merging state as a prop `stateName` and its merge operation as a prop `setterName`. */
export const withMergingState =
  <StateName extends string, SetterName extends string, State extends object, Own extends object>(
    stateName: StateName,
    setterName: SetterName,
    initialState: State | ((props: Own) => State),
  ) =>
  (View: ComponentType<Own & Record<StateName, State> & Record<SetterName, Merge<State>>>) => {
    const WithMergingState = (props: Own) => {
      const [state, setState] = useMergingState<State>(() =>
        typeof initialState === 'function' ? initialState(props) : initialState,
      );
      const given = { ...props, [stateName]: state, [setterName]: setState };
      return <View {...(given as ComponentProps<typeof View>)} />;
    };
    return WithMergingState;
  };
