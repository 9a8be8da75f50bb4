import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { PictureCard } from '.';

test.each([{ color: '#112233' }, '{"color":"#112233"}'])(
  'until its picture is there a card has the colour of it: %j',
  (metadata) => {
    render(<PictureCard item={{ name: 'Hue', metadata }} onPress={jest.fn()} />);
    const card = screen.toJSON() as unknown as { props: { style: object } };
    expect(StyleSheet.flatten(card.props.style)).toMatchObject({ backgroundColor: '#112233' });
  },
);
