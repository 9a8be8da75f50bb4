import { View } from 'react-native';

import { LoadingPost } from '@/Components/LoadingPost';

import { FeedFailure } from './FeedFailure';
import { useStyles } from './styles';

type Props = { isLoading: boolean; hasFailed: boolean; onRetry: () => void };

/** Tells how the next page is doing, and keeps the last post clear of the tab bar. */
export const FeedFoot = ({ isLoading, hasFailed, onRetry }: Props) => {
  const { styles } = useStyles();
  return (
    <>
      {isLoading && (
        <View style={styles.placeholder}>
          <LoadingPost />
        </View>
      )}
      {hasFailed && !isLoading && <FeedFailure onRetry={onRetry} />}
      <View style={styles.tabBarSpace} />
    </>
  );
};
