/*
 * Draws one place as a card: a picture with the address laid over its lower edge, the name below,
 * and a button for more options. It keeps no state and reports both kinds of press to its parent.
 */
import { View } from 'react-native';

import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { MoreButton } from '@/Components/MoreButton';
import { TouchableScale } from '@/Components/TouchableScale';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { PersonalLocationRecord } from '@/State/PersonalLocation';
import { Colors, Images, TEXT_TYPE } from '@/Themes';

import { useStyles } from '../PersonalLocationMap.styles';

/**
 * Opening needs just the id, whereas the options get the whole record, since editing hands it on
 * to the form.
 */
type Props = {
  place: PersonalLocationRecord;
  onPress: (id: number) => void;
  onShowOptions: (place: PersonalLocationRecord) => void;
};

export const PersonalLocationCard = withMemo(({ place, onPress, onShowOptions }: Props) => {
  const { styles } = useStyles();
  // Several fields may be empty: without a picture the default image steps in, also for an empty
  // string, and without an address the strip over the picture is left out.
  const { id, name, address, picture, pictureBlur } = place;
  // The options button stands outside the touchable area, so pressing it does not open the place
  // as well.
  return (
    <View style={styles.card}>
      <TouchableScale accessibilityLabel={name ?? undefined} onPress={() => onPress(id)}>
        <View style={styles.pictureBox}>
          <KivImage
            source={picture || Images.large_task_image_default}
            pictureBlur={pictureBlur}
            style={styles.picture}
          />
          {!!address && (
            <View style={styles.address}>
              <KivText type={TEXT_TYPE.TIPS_2} color={Colors.white} numberOfLines={2}>
                {address}
              </KivText>
            </View>
          )}
        </View>
        <KivText type={TEXT_TYPE.TAG} numberOfLines={2} style={styles.name}>
          {name}
        </KivText>
      </TouchableScale>
      <MoreButton onPress={() => onShowOptions(place)} />
    </View>
  );
});
