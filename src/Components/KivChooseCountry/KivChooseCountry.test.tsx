import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { push } from '@/Navigation/service';

import { KivChooseCountryView } from './KivChooseCountry';
import type { ChooseCountryParams } from './KivChooseCountry.logic';

jest.mock('@/Navigation/service', () => ({
  ...jest.requireActual('@/Navigation/service'),
  push: jest.fn(),
}));

const country = (adId: number, name: string) => ({
  adId,
  name,
  code: name,
  flagPicture: 1,
  flagPictureBlur: 1,
});
const [laos, japan, korea] = [country(1, 'Laos'), country(2, 'Japan'), country(3, 'Korea')];

test('follows the home search until it has a value, then the value; a choice replaces both', () => {
  const onChangeValue = jest.fn();
  const { rerender } = render(<KivChooseCountryView placeholder="Country" />);
  expect(screen.getByText('Country')).toBeTruthy();
  rerender(<KivChooseCountryView defaultCountry={laos} />);
  expect(screen.getByText('Laos')).toBeTruthy();
  rerender(<KivChooseCountryView defaultCountry={laos} value={japan} onChangeValue={onChangeValue} />);
  expect(screen.getByText('Japan')).toBeTruthy();

  fireEvent.press(screen.getByRole('combobox'));
  const params = jest.mocked(push).mock.calls[0][1] as ChooseCountryParams;
  expect(params.currentAddId).toBe(japan.adId);
  act(() => params.onChooseCountry(korea));
  expect(onChangeValue).toHaveBeenCalledWith(korea);
  expect(screen.getByText('Korea')).toBeTruthy();
});
