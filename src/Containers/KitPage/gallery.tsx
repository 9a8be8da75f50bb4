/*
 * One gallery is shown at a time, set up with the option chosen from a row of buttons. `Galleries`
 * holds the choice and a counter, and both go into the key of `Stage`, so a change of either
 * mounts a new gallery with fresh state. `Stage` prints the latest callback it got from the
 * gallery, which makes taps, page changes and scaling visible as text.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Gallery, useFlight, type GalleryItemProps } from '@/Components/Gallery';
import { KivButton } from '@/Components/KivButton';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Metrics, Size, TEXT_TYPE } from '@/Themes';

import { getClip, landscapes, portraits } from './mediaSamples';
import { Section } from './Section';

/**
 * Landscape, portrait and video in turn, so that swiping meets media of different proportions.
 */
const MEDIAS = [landscapes[0]!, portraits[0]!, getClip(1)];
/**
 * Used both for the frame's style and for `containerDimensions`; the two must agree, as the
 * gallery is told its size here.
 */
const PAGE = { width: Metrics.screenWidth - Size.width32 * 2, height: Size.sizeWidth(250) };

const useStyles = getStylesHook({
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  frame: { _width: PAGE.width, _height: PAGE.height },
  gallery: { overflow: 'hidden', borderRadius: 12, backgroundColor: Colors.solitude },
  own: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 90, height: 90, borderRadius: 45 },
});

/**
 * Stands in for the gallery's own drawing of a page when the `renderItem` option is chosen; the
 * index it prints shows which page it was given.
 */
function Own({ item, index }: GalleryItemProps) {
  const { styles } = useStyles();
  return (
    <View style={styles.own}>
      <KivImage source={item.urlBackground} style={styles.picture} />
      <KivText>{`renderItem ${index}`}</KivText>
    </View>
  );
}

/** Each alone: the gallery is made anew with it. */
const OPTIONS = {
  loop: { loop: true },
  pinchEnabled: { pinchEnabled: false },
  'doubleTapScale, maxScale': { doubleTapScale: 1.5, maxScale: 2 },
  disableTransitionOnScaledImage: { disableTransitionOnScaledImage: true },
  hideAdjacentImagesOnScaledImage: {
    disableTransitionOnScaledImage: true,
    hideAdjacentImagesOnScaledImage: true,
  },
  disableVerticalSwipe: { disableVerticalSwipe: true },
  disableSwipeUp: { disableSwipeUp: true },
  emptySpaceWidth: { emptySpaceWidth: 60 },
  renderItem: { renderItem: (props: GalleryItemProps) => <Own {...props} /> },
};
/**
 * Taken from the keys of `OPTIONS`, so a new entry there gets its button and is accepted by
 * `Stage` without further changes.
 */
type Option = keyof typeof OPTIONS;

/**
 * The chosen option is spread last onto the gallery, so it wins over a prop of the same name set
 * before it. `onClosed` goes to `useFlight`, whose result the gallery receives as `flight`.
 */
function Stage({ option, onClosed }: { option: Option; onClosed: () => void }) {
  const { styles } = useStyles();
  const flight = useFlight({ onClosed });
  const [told, setTold] = useState('');
  return (
    <>
      <View testID="gallery" style={styles.frame}>
        <Gallery
          data={MEDIAS}
          flight={flight}
          containerDimensions={PAGE}
          style={styles.gallery}
          onIndexChange={(index) => setTold(`onIndexChange ${index}`)}
          onTap={() => setTold('onTap')}
          onDoubleTap={() => setTold('onDoubleTap')}
          onScaleChange={(scale) => setTold(`onScaleChange ${scale.toFixed(2)}`)}
          {...OPTIONS[option]}
        />
      </View>
      <KivText type={TEXT_TYPE.TIPS_2} testID="told">
        {told}
      </KivText>
    </>
  );
}

/** The options of `Gallery`, in a frame of its own size. What is pulled out of it comes back. */
export function Galleries() {
  const { styles } = useStyles();
  const [option, setOption] = useState<Option>('loop');
  // Raised when a gallery reports that it has closed. The key then goes from `loop0` to `loop1`,
  // so the same option comes back as a new `Stage`, with its flight and printed text reset.
  const [turn, setTurn] = useState(0);
  return (
    <Section title="Gallery">
      <View style={styles.options}>
        {(Object.keys(OPTIONS) as Option[]).map((name) => (
          <KivButton
            key={name}
            type={name === option ? BUTTON_TYPE.SOLID_SMALL : BUTTON_TYPE.OUTLINE_SMALL}
            onPress={() => setOption(name)}
          >
            {name}
          </KivButton>
        ))}
      </View>
      <Stage key={`${option}${turn}`} option={option} onClosed={() => setTurn(turn + 1)} />
    </Section>
  );
}
