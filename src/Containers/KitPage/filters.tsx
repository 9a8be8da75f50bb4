/*
 * Three sections try out list filtering and the picking and showing of pictures, all on fixed
 * samples. `Filter` prints whatever the tool reports as JSON, while `Pictures` keeps its own list
 * in state and hands it to the picker. The last section shows a fixed slice of the same samples.
 */
import { useState } from 'react';

import { FilterTool } from '@/Components/FilterTool';
import { KivText } from '@/Components/KivText';
import { MediaSelectedList } from '@/Components/MediaSelectedList';
import { SelectImage } from '@/Components/SelectImage';
import type { MediaItem } from '@/Utils/mediaItem';

import { getClip, landscapes, portraits } from './mediaSamples';
import { Section } from './Section';

const stretched = { alignItems: 'stretch' } as const;
/**
 * Ids are given anew by position: portraits get 0 to 4, the clip 5, landscapes 6 to 9. So
 * `slice(4, 7)` below yields a portrait, the clip and a landscape.
 */
const samples: MediaItem[] = [...portraits, getClip(1), ...landscapes].map((media, id) => ({ ...media, id }));

function Filter() {
  const [reported, setReported] = useState('');
  const report = (given: object) => setReported(JSON.stringify(given));
  return (
    <Section title="Filter and order of a list" style={stretched}>
      <FilterTool onChangeOrder={report} onChangeFilter={report} />
      <KivText testID="reported">{reported}</KivText>
    </Section>
  );
}

function Pictures() {
  const [medias, setMedias] = useState<MediaItem[]>([]);
  // Adds up to three samples not yet chosen, compared by reference; once all ten are in, nothing
  // is added.
  const add = () =>
    setMedias([...medias, ...samples.filter((sample) => !medias.includes(sample)).slice(0, 3)]);
  return (
    <Section title="Pictures of a form" style={stretched}>
      <SelectImage
        medias={medias}
        onSelectImage={add}
        onRemoveImage={(index) => setMedias((all) => all.filter((_, place) => place !== index))}
      />
    </Section>
  );
}

/** What narrows a list, and what a form collects. */
export const Filters = () => (
  <>
    <Filter />
    <Pictures />
    <Section title="Pictures to look at" style={stretched}>
      <MediaSelectedList medias={samples.slice(4, 7)} />
    </Section>
  </>
);
