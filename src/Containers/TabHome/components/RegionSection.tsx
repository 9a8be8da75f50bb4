/*
 * Gives the sections of a region one frame: a heading with an optional description and link, then
 * whatever the caller puts inside. Whether onSeeMore is passed is what switches the link on, so a
 * caller hides it by passing undefined.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { TitleAndSeeMore } from '@/Components/TitleAndSeeMore';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { TEXT_TYPE } from '@/Themes';

/**
 * Only the title has a side margin, so strips can run to the screen's edges; other children bring
 * their own.
 */
const useStyles = getStylesHook({
  section: { paddingTop: 12, paddingBottom: 16 },
  title: { marginHorizontal: 12, marginBottom: 10 },
});

type Props = {
  /** Already translated. */
  title: string;
  description?: string | null;
  /** Offers the whole list. */
  onSeeMore?: () => void;
  children: ReactNode;
};

/** One of the kinds of things that a region offers. */
export const RegionSection = withMemo(({ title, description, onSeeMore, children }: Props) => {
  const { styles } = useStyles();
  return (
    <View style={styles.section}>
      <TitleAndSeeMore
        title={title}
        titleType={TEXT_TYPE.HEADING_4}
        description={description}
        seeMore={!!onSeeMore}
        onPressSeeMore={onSeeMore}
        containerStyle={styles.title}
      />
      {children}
    </View>
  );
});
