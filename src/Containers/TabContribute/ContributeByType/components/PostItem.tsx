import { CardPostLandscape } from '@/Components/CardPostLandscape';
import { withMemo } from '@/HOOK/wrappers/withMemo';

import { useStyles } from '../ContributeByType.styles';
import { SELECTED_DATA_TYPE, type Selection } from '../selection';

type Props = { item: { id: number; indexAnimation?: number }; onMore: (selection: Selection) => void };

export const PostItem = withMemo(({ item, onMore }: Props) => {
  const { styles } = useStyles();
  return (
    <CardPostLandscape
      item={item}
      containerStyle={styles.post}
      onPressMore={(post) =>
        onMore({
          selectedDataType: SELECTED_DATA_TYPE.POST,
          // One that is gone can only be deleted.
          selectedData: post?.id ? post : { id: item.id, blocked: true },
        })
      }
    />
  );
});
