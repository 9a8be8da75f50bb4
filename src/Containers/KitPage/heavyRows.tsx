/*
 * Draws a list of 500 rows, each with an avatar, a name, marked-up text, often some media, and
 * three buttons. The data is computed once when the module loads and depends on the row number
 * alone, so each run scrolls through the same content.
 */
import { View } from 'react-native';

import { Avatar } from '@/Components/Avatar';
import { KivButton } from '@/Components/KivButton';
import { KivFlashList } from '@/Components/KivFlashList';
import { MediaLayout } from '@/Components/MediaLayout';
import { MentionText } from '@/Components/MentionText';
import { NameBadge } from '@/Components/NameBadge';
import { Row } from '@/Components/Row';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { t } from '@/Locales';
import { Colors } from '@/Themes';

import { landscapes, portraits } from './mediaSamples';

const useStyles = getStylesHook({
  row: { paddingVertical: 12, borderBottomWidth: 1, borderColor: Colors.black01 },
  head: { columnGap: 12, paddingHorizontal: 16, marginBottom: 8 },
  text: { paddingHorizontal: 16, marginBottom: 8 },
});

const SENTENCE =
  'Với @[Nguyễn Thị Ánh](userId:12) ở &[Hồ Gươm](whereId:31) #hanoi, xem www.example.com hoặc gọi 0912 345 678. ';
/**
 * Nine in all: four landscapes, then five portraits.
 */
const photos = [...landscapes, ...portraits];

/**
 * Text length and media count go by `id % 4`, the first picture by `id % 5`. Row 7 repeats the
 * sentence 4 times and takes `slice(2, 5)`, three pictures; row 8 has one sentence and no media.
 * The end of a slice is at most 4 + 3 = 7, so it stays within the nine photos.
 */
const rows = Array.from({ length: 500 }, (_, id) => ({
  id,
  content: SENTENCE.repeat(1 + (id % 4)),
  medias: photos.slice(id % 5, (id % 5) + (id % 4)),
}));

/** As much in each row as a feed has; `npm run measure` scrolls through them. */
export function HeavyRows() {
  const { styles } = useStyles();
  // User ids start at 1, as the row's id is raised by one. The length check also keeps a bare 0
  // from being rendered, which `medias.length &&` would leave for rows without media.
  return (
    <KivFlashList
      testID="heavy-rows"
      data={rows}
      renderItem={({ item: { id, content, medias } }) => (
        <View style={styles.row}>
          <Row justifyContent="flex-start" style={styles.head}>
            <Avatar userId={id + 1} size={40} />
            <NameBadge name={`Nguyễn Thị Ánh ${id}`} userId={id + 1} />
          </Row>
          <View style={styles.text}>
            <MentionText content={content} />
          </View>
          {medias.length > 0 && <MediaLayout mediaList={medias} />}
          <Row>
            {(['common.save', 'common.reply', 'common.forward'] as const).map((key) => (
              <KivButton key={key} type={BUTTON_TYPE.ONLY_TEXT_SMALL} icon="message-outline">
                {t(key)}
              </KivButton>
            ))}
          </Row>
        </View>
      )}
    />
  );
}
