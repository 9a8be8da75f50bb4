import { View } from 'react-native';

import { FollowItem, type FollowItemProps } from '@/Components/FollowItem';
import { withMemo } from '@/HOOK/wrappers/withMemo';

/** `FollowItem` keeps a margin of its own: here it stands in line with the headings. */
const style = { marginHorizontal: -12 };

export const PersonRow = withMemo((props: FollowItemProps) => (
  <View style={style}>
    <FollowItem {...props} />
  </View>
));
