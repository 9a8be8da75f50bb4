/*
 * Lists the people behind one tab of reactions: `useReactors` brings the rows and their paging,
 * `SheetPeople` draws them, and a row ends with the picture of the reaction given.
 */
import { KivImage } from '@/Components/KivImage';
import type { ReactionTab } from '@/Components/ReactionTabs';
import { REACTION_JSON } from '@/Constants/reactions';
import { SheetPeople } from '@/Containers/TabMessage/components/SheetPeople';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { MessageRecord } from '@/State/Message';
import { KivStyleSheet } from '@/Themes';

import { useReactors } from './useReactors';

const styles = KivStyleSheet.create({ face: { width: 20, height: 20 } });

type Props = { message: MessageRecord; tab: ReactionTab };

export const ReactionStatisticList = withMemo(({ message, tab }: Props) => (
  <SheetPeople
    pages={useReactors(message, tab)}
    renderEnd={({ emoticonId }) => {
      // A kind without an entry gives undefined, and the row then ends with nothing instead of
      // failing on `source`.
      const reaction = REACTION_JSON[emoticonId];
      return (
        reaction && (
          <KivImage source={reaction.source} accessibilityLabel={t(reaction.name)} style={styles.face} />
        )
      );
    }}
  />
));
