/*
 * Lays out `KivImage` in its various states and `Avatar` in several sizes, each state brought
 * about by props alone. `examples` lists the picture cases, and its names serve as caption, key
 * and accessibility label.
 */
import { View } from 'react-native';

import { Avatar } from '@/Components/Avatar';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { PictureShade } from '@/Components/PictureShade';
import { Colors, Images, KivStyleSheet } from '@/Themes';

/**
 * A packed picture used as the blurred preview, so the preview itself needs no network.
 */
const BLUR = Images.map;

const styles = KivStyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 12,
    rowGap: 12,
    padding: 12,
  },
  picture: { width: 100, height: 100, borderRadius: 12 },
  small: { width: 20, height: 20 },
  cell: { alignItems: 'center' },
});

/**
 * On the web this points to the page's own origin. Where there is no `location`, the path is left
 * with a leading slash, as in '/no-such.jpg'.
 */
const remote = (path: string) => `${globalThis.location?.origin ?? ''}/${path}`;

/**
 * All but `name` is spread onto `KivImage`. 'loading' has a preview but no source, so nothing ever
 * replaces it; 'empty' has neither. `as const` keeps 'contain' a literal type instead of a plain
 * string.
 */
const examples = [
  { name: 'packed', source: Images.map2 },
  { name: 'contain', source: Images.map2, resizeMode: 'contain' },
  { name: 'HD', source: Images.map2, showHD: true },
  { name: 'loading', pictureBlur: BLUR },
  { name: 'broken', source: remote('no-such.jpg'), pictureBlur: BLUR },
  { name: 'unmarked', source: remote('no-such.jpg'), showError: false },
  { name: 'empty' },
] as const;

/** Pictures and avatars in their states. */
export const Pictures = () => (
  <>
    <View style={styles.row}>
      {examples.map(({ name, ...picture }) => (
        <View key={name} style={styles.cell}>
          <KivImage {...picture} style={styles.picture} accessibilityLabel={name} />
          <KivText>{name}</KivText>
        </View>
      ))}
      <View style={styles.picture}>
        <KivImage source={Images.map2} style={styles.picture} />
        <PictureShade>
          <KivText color={Colors.white}>shaded</KivText>
        </PictureShade>
      </View>
    </View>
    <View style={styles.row}>
      <Avatar userId={1} />
      <Avatar userId={1} size={40} avatar={Images.map2} />
      <Avatar userId={1} size={72} />
      <Avatar userId={1} size={40} showBorder={false} />
      <Avatar userId={1} disabled />
      <Avatar userId={1} avatar={remote('no-such.jpg')} />
      <KivImage source={remote('no-such.jpg')} style={styles.small} />
    </View>
  </>
);
