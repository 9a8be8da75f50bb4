/*
 * Shows a region's note under a title that carries the province's name. Without text it renders
 * nothing, so no title is left standing over an empty section.
 */
import { KivText } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { KivStyleSheet, TEXT_TYPE } from '@/Themes';

import { RegionSection } from './RegionSection';

const styles = KivStyleSheet.create({ text: { marginHorizontal: 12, lineHeight: 22 } });

type Props = { data?: string | null; provinceName?: string };

/** What to know before going there. */
export const Note = withMemo(({ data, provinceName: name = '' }: Props) =>
  data ? (
    <RegionSection title={t('home.note', { name })}>
      <KivText type={TEXT_TYPE.TIPS_1} style={styles.text}>
        {data}
      </KivText>
    </RegionSection>
  ) : null,
);
