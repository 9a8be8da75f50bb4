/*
 * Decides what stands in a feed without posts: two placeholders while loading, a message with a
 * retry button after a failure, or else the empty state.
 */
import { View } from 'react-native';

import { EmptyState } from '@/Components/EmptyState';
import { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import { LoadingPost } from '@/Components/LoadingPost';

import { FeedFailure } from './FeedFailure';
import { useStyles } from './styles';

type Props = { isLoading: boolean; hasFailed: boolean; onRetry: () => void };

export const FeedEmpty = ({ isLoading, hasFailed, onRetry }: Props) => {
  const { styles } = useStyles();
  // Asked before the failure, so that during a retry the placeholders show even if hasFailed is
  // still set.
  if (isLoading)
    return (
      <>
        <View style={styles.placeholder}>
          <LoadingPost />
        </View>
        <View style={styles.placeholder}>
          <LoadingPost />
        </View>
      </>
    );
  if (hasFailed)
    return (
      <View style={styles.empty}>
        <FeedFailure onRetry={onRetry} />
      </View>
    );
  return <EmptyState type={EMPTY_STATE_TYPE.DATA_EMPTY} style={styles.empty} />;
};
