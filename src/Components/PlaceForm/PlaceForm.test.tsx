import { render, screen } from '@testing-library/react-native';

import { useForm } from '@/HOOK/useForm';

import { PlaceAddress } from '.';
import type { PlaceValues } from './types';

const NEW: PlaceValues = { name: '', userInput: '', allowEdit: true, description: '', medias: [] };

test('a step follows the hint that it is given, as another language brings it', () => {
  const Form = ({ hint }: { hint: string }) => {
    const form = useForm(NEW, () => ({}));
    return <PlaceAddress form={form} step={4} hintText={hint} />;
  };
  render(<Form hint="Kiểm tra địa chỉ" />);
  screen.rerender(<Form hint="Check the address" />);
  expect(screen.getByText('Check the address')).toBeTruthy();
});
