import { useState } from 'react';

import { ProfileSelectors } from '@/State/Profile';

import { useAppSelector } from './useAppStore';

/**
 * The user for whom a screen asks for its data. Answers carry marks of that user, such as "saved", so they are asked
 * for anew when somebody signs in. A sign-out closes all screens: until then they ask for nothing more.
 */
export const useAskingUser = () => {
  const userId = useAppSelector(ProfileSelectors.selectCurrentUserId);
  const [askingId, setAskingId] = useState(userId);
  if (userId && userId !== askingId) setAskingId(userId);
  return askingId;
};
