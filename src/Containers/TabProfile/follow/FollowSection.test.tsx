/*
 * Counts how often `useSectionPeople` asks while its people and pulls change from one render to
 * the next.
 */
import { renderHook } from '@testing-library/react-native';

import { useSectionPeople } from './FollowSection';

jest.mock('@/HOOK/useAskingUser', () => ({ useAskingUser: () => undefined }));

test('a section asks at first, after a pull, and when all of its people have been answered', () => {
  const ask = jest.fn();
  const { rerender } = renderHook(
    (now: { people: number[]; pulls: number }) => useSectionPeople(now.people, now.pulls, ask),
    {
      initialProps: { people: [], pulls: 0 },
    },
  );
  const asked = [
    { people: [1, 2], pulls: 0 },
    { people: [1, 2], pulls: 1 },
    { people: [2], pulls: 1 },
    { people: [], pulls: 1 },
    { people: [], pulls: 1 },
  ].map((props) => {
    rerender(props);
    return ask.mock.calls.length;
  });
  // The counts are running totals. Mounting gives 1, the pull makes it 2 and the emptied list 3;
  // staying empty adds nothing.
  expect(asked).toEqual([1, 2, 2, 3, 3]);
});
