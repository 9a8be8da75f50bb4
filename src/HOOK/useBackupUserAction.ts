import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { UserActionType } from '@/Config/userActions';
import { lifecycle } from '@/Device/lifecycle';
import { BackUpUserActionActions } from '@/State/BackUpUserAction';

import { useAppDispatch } from './useAppStore';
import { useDataToRef } from './useDataToRef';

type UserAction = {
  /** What the action is about; for a video its address. */
  identify?: string | null;
  /** Nothing is kept while this is missing. */
  content?: number | string | null;
  actionType?: UserActionType | null;
};

type BackUp = UserAction & { dispatch: ReturnType<typeof useAppDispatch> };

/** Keeps where the user is for the rest of the app's run. Only videos have a place for it in the store. */
export const handleBackUp = ({ identify, content, actionType, dispatch }: BackUp) => {
  if (actionType !== UserActionType.PLAYER_PLAY_TIME || !identify || typeof content !== 'number') return;
  dispatch(BackUpUserActionActions.saveLastPlayTime({ videoUrl: identify, backupTime: content }));
};

type Options = Omit<UserAction, 'content'> & {
  /** Asked when the moment has come, so that a change of it draws nothing. */
  content: UserAction['content'] | (() => UserAction['content']);
};

/** Keeps an action of the user when its screen is covered or the app leaves the foreground. */
export const useBackupUserAction = (action: Options) => {
  const latest = useDataToRef(action);
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { actionType } = action;

  useEffect(() => {
    const backUp = () => {
      const { content, ...rest } = latest.current;
      handleBackUp({ ...rest, content: typeof content === 'function' ? content() : content, dispatch });
    };
    if (actionType === UserActionType.TOGGLE_EXPAND_SYSTEM_NOTICE) {
      backUp();
      return;
    }
    let former = lifecycle.state();
    const stopState = lifecycle.onState((state) => {
      if (former === 'active' && state !== 'active') backUp();
      former = state;
    });
    const stopBlur = navigation.addListener('blur', backUp);
    return () => {
      stopState();
      stopBlur();
    };
  }, [actionType, navigation, dispatch, latest]);
};
