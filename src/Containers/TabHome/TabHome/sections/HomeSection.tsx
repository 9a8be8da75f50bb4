import type { ReactNode } from 'react';
import { View } from 'react-native';

import { TitleAndSeeMore } from '@/Components/TitleAndSeeMore';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t, type TextKey } from '@/Locales';
import { TEXT_TYPE } from '@/Themes';

const useStyles = getStylesHook({
  section: { paddingTop: 20 },
  title: { marginHorizontal: 12, marginBottom: 8 },
});

type Props = { title: TextKey; hasMore: boolean; onSeeMore: () => void; children: ReactNode };

/** One of the sections of the home page. */
export const HomeSection = withMemo(({ title, hasMore, onSeeMore, children }: Props) => {
  const { styles } = useStyles();
  return (
    <View style={styles.section}>
      <TitleAndSeeMore
        title={t(title)}
        titleType={TEXT_TYPE.HEADING_4}
        seeMore={hasMore}
        onPressSeeMore={onSeeMore}
        containerStyle={styles.title}
      />
      {children}
    </View>
  );
});
