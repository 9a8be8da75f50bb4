/*
 * Draws the strip that the event and store sections share; type decides which kind of card is
 * drawn and where a press leads. An empty list gives no section.
 */
import { ScrollHorizontalCard } from '@/Components/ScrollHorizontalCard';
import type { LIST_MORE_HOME_REGION_TYPE } from '@/Config/homeRegion';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t, type TextKey } from '@/Locales';

import { CardSimpleWrapper } from './CardSimpleWrapper';
import { openListMore, openSuggestion } from './regionLinks';
import { RegionSection } from './RegionSection';

const RATIO = 65 / 48;
/**
 * Cuts the strip only: of 14 rows the first 10 are shown. The link does not depend on it and is
 * there for 3 rows too.
 */
const SHOWN = 10;

type Props = {
  adId: number;
  type: LIST_MORE_HOME_REGION_TYPE;
  /**
   * A key and not a text: it is translated for the heading here and passed on as it is to the
   * longer list.
   */
  title: TextKey;
  description?: string | null;
  data: readonly { id: number }[];
};

/** A section of events or stores. */
export const SuggestionStrip = withMemo(({ adId, type, title, description, data }: Props) =>
  data.length > 0 ? (
    <RegionSection
      title={t(title)}
      description={description}
      onSeeMore={() => openListMore({ adId, type, pageTitle: title })}
    >
      <ScrollHorizontalCard
        data={data.slice(0, SHOWN)}
        renderItem={({ id }) => (
          <CardSimpleWrapper
            id={id}
            typeCard={type}
            cardSimpleProps={{ aspectRatio: RATIO, onPress: () => openSuggestion({ id, type, adId }) }}
          />
        )}
      />
    </RegionSection>
  ) : null,
);
