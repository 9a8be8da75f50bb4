/*
 * Shows each small card for posts with the same set of sample posts. useSamplePosts puts the posts
 * into the store and returns their ids, and the cards here receive only those ids. Until the query
 * answers, the list of ids is empty and the mapped sections have no cards. The last id belongs to
 * no imported post, so the cards are also drawn for a post that is gone.
 */
import { View } from 'react-native';

import { CardPostLandscape } from '@/Components/CardPostLandscape';
import { CardPostProfile } from '@/Components/CardPostProfile';
import { CardPostTimeOrLocationProfile } from '@/Components/CardPostTimeOrLocationProfile';
import { PostCard } from '@/Components/PostCard';
import { PostReviewItem } from '@/Components/PostReviewItem';
import { useColors } from '@/HOOK/useColors';
import { showInfoMessage } from '@/Utils/flashMessage';

import { useSamplePosts } from './posts';
import { Section } from './Section';

const tell = () => showInfoMessage({ message: 'Pressed' });
/**
 * The negative margin cancels 16 of inset on both sides, so the cards can reach further out than
 * other sections.
 */
const wide = { marginHorizontal: -16, alignItems: 'stretch' } as const;

/** The small cards of posts. */
export function PostCards() {
  const { black005 } = useColors();
  const ids = useSamplePosts();
  // The remainders mix the optional buttons of CardPostLandscape: index 1 has both, 3 only the one
  // for more, 4 only the one for deleting, 0 and 2 neither. CardPostTimeOrLocationProfile takes
  // the last eight ids, which include the gone post. PostCard takes the first, and gets undefined
  // as its id until the posts have come.
  return (
    <>
      <Section title="CardPostProfile" style={wide}>
        <View style={{ flexDirection: 'row', flexWrap: 'wrap' }}>
          {ids.map(({ id }) => (
            <View key={id} style={{ width: '33.3%' }}>
              <CardPostProfile id={id} />
            </View>
          ))}
        </View>
      </Section>
      <Section title="CardPostLandscape" style={{ ...wide, backgroundColor: black005 }}>
        {ids.map(({ id }, index) => (
          <CardPostLandscape
            key={id}
            item={{ id }}
            onPressDelete={index % 3 === 1 ? tell : undefined}
            onPressMore={index % 2 === 1 ? tell : undefined}
          />
        ))}
      </Section>
      <Section title="CardPostTimeOrLocationProfile" style={wide}>
        {ids.slice(-8).map(({ id }) => (
          <CardPostTimeOrLocationProfile key={id} postId={id} title="12-2026" onPress={tell} />
        ))}
      </Section>
      <Section title="PostReviewItem" style={wide}>
        {ids.map(({ id }) => (
          <PostReviewItem key={id} postId={id} />
        ))}
      </Section>
      <Section title="PostCard" style={wide}>
        <PostCard postId={ids[0]?.id} showMore={false} showReactionAction={false} showReactionInfo={false} />
      </Section>
    </>
  );
}
