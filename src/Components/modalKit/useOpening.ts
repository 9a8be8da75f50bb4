import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';

/** For dialogs that a screen makes when it first opens them, and keeps from then on. */
export const useOpening = () => {
  const [state, setState] = useMergingState({ isNeeded: false, isVisible: false });
  const handlers = useHandlers({
    open: () => setState({ isNeeded: true, isVisible: true }),
    close: () => setState({ isVisible: false }),
  });
  return { ...state, ...handlers };
};
