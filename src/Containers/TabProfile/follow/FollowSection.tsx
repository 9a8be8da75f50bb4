import { useEffect, type ReactNode } from 'react';
import { View } from 'react-native';

import { KivText } from '@/Components/KivText';
import { TouchableScale } from '@/Components/TouchableScale';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useEmptied } from '@/HOOK/useEmptied';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { TEXT_TYPE } from '@/Themes';

const useStyles = getStylesHook({
  section: { paddingHorizontal: 12, paddingBottom: 8 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
});

/** How many rows are shown above another list. */
export const SHOWN = 3;

export type FollowSectionProps = {
  userId: number;
  /** How often the list around it was pulled: the rows are asked for anew each time. */
  pulls?: number;
};

/** Asks for the people of a section: at first, after each pull, and when the user has dealt with all of them. */
export const useSectionPeople = (people: readonly unknown[], pulls: number, ask: () => void) => {
  // oxlint-disable-next-line react/exhaustive-deps -- it asks for the same each time
  useEffect(ask, [pulls]);
  useEmptied({ isEmpty: people.length === 0 }, ask);
};

type Props = { title: string; onSeeAll?: () => void; children: ReactNode };

/** The first people of a longer list. */
export const FollowSection = withMemo(({ title, onSeeAll, children }: Props) => {
  const { styles, dynamicColors } = useStyles();
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <KivText type={TEXT_TYPE.HEADING_4} accessibilityRole="header">
          {title}
        </KivText>
        {onSeeAll && (
          <TouchableScale accessibilityLabel={`${t('profile.follow.see.all')}: ${title}`} onPress={onSeeAll}>
            <KivText type={TEXT_TYPE.TITLE_1} color={dynamicColors.azureRadiance}>
              {t('profile.follow.see.all')}
            </KivText>
          </TouchableScale>
        )}
      </View>
      {children}
    </View>
  );
});
