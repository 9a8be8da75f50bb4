/*
 * Holds the position of a drag until it is finished. Each move stores it and sets `isSeek`; the
 * end reports it to the parent.
 */
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';

type Props = {
  duration: number;
  onSeekFinish: (position: number) => void;
  onTapAction: () => void;
};

export const useActionBarVideoLogic = (props: Props) => {
  const [state, setState] = useMergingState({ progress: 0, isSeek: false });
  const data = useDataToRef(props);
  // The slider passes a list with one percentage: 25 of 60000 is 15000. The duration is read at
  // the time of the call.
  const toPosition = ([percent]: number[]) => (percent * data.current.duration) / 100;

  const handlers = useHandlers({
    ON_VALUE_CHANGE(values: number[]) {
      data.current.onTapAction();
      setState({ progress: toPosition(values), isSeek: true });
    },
    ON_VALUE_CHANGE_FINISH(values: number[]) {
      const position = toPosition(values);
      data.current.onSeekFinish(position);
      // With `isSeek` off the bar shows the player's position again.
      setState({ progress: position, isSeek: false });
    },
  });
  return { state, handlers };
};
