import { fireEvent, type screen } from '@testing-library/react-native';

type Element = ReturnType<typeof screen.getByRole>;

/** Touches an element in the middle, as a finger does: of all that lies there, the innermost is asked first. */
export const touch = (element: Element) => {
  const takers = element.findAll(({ props }) => props.onStartShouldSetResponder?.() === true);
  const taker = takers.at(-1) ?? element;
  if (taker === element || 'onClick' in taker.props) fireEvent.press(taker);
};
