import { View, type StyleProp, type ViewStyle } from 'react-native';

import { Avatar } from '@/Components/Avatar';
import { NameBadge } from '@/Components/NameBadge';
import { SelectTypePost, type SelectTypePostProps } from '@/Components/SelectTypePost';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { UserRecord } from '@/State/Profile';

const useStyles = getStylesHook({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  names: { flex: 1, alignItems: 'flex-start', rowGap: 4 },
});

type SharerProps = Pick<SelectTypePostProps, 'accessType' | 'onSubmit'> & {
  user: UserRecord | null;
  avatar?: string | null;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Who shares something, and with whom. */
export const Sharer = withMemo(({ user, avatar, accessType, onSubmit, containerStyle }: SharerProps) => {
  const { styles } = useStyles();
  return (
    <View style={[styles.row, containerStyle]}>
      <Avatar avatar={avatar} disabled />
      <View style={styles.names}>
        <NameBadge name={user?.name ?? ''} userLabel={user?.label} numberOfLines={2} disabled />
        <SelectTypePost accessType={accessType} onSubmit={onSubmit} />
      </View>
    </View>
  );
});
