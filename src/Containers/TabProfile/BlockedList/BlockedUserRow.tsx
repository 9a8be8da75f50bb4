import { Pressable } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { KivText } from '@/Components/KivText';
import { MessageAvatar } from '@/Components/MessageAvatar';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAppSelector } from '@/HOOK/useAppStore';
import { useMeantPress } from '@/HOOK/useMeantPress';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { BlockSelectors, type BlockedUser } from '@/State/Block';
import { Colors, Styles, TEXT_TYPE } from '@/Themes';

const useStyles = getStylesHook({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    paddingHorizontal: 12,
    paddingVertical: 10,
  },
  selected: { backgroundColor: Colors.concrete, dark: { backgroundColor: Colors.mineShaft } },
  avatar: Styles.circle(46),
  name: { flex: 1 },
});

type Props = { user: BlockedUser; isSelected: boolean; onPress: (userId: number) => void };

export const BlockedUserRow = withMemo(({ user, isSelected, onPress }: Props) => {
  const { styles } = useStyles();
  const isBusy = useAppSelector(BlockSelectors.selectLoadingBlockUser(user.id));
  const press = () => onPress(user.id);
  const pressRow = useMeantPress(press);
  return (
    <Pressable
      // Screen readers have the button.
      accessible={false}
      tabIndex={-1}
      disabled={isBusy}
      style={[styles.row, isSelected && styles.selected]}
      onPress={pressRow}
    >
      <MessageAvatar
        source={user.avatar?.urlOptimize}
        pictureBlur={user.avatar?.urlBlur}
        style={styles.avatar}
      />
      <KivText type={TEXT_TYPE.TITLE_1} numberOfLines={2} style={styles.name}>
        {user.name}
      </KivText>
      <KivButton
        type={BUTTON_TYPE.SOLID_SMALL}
        loading={isBusy}
        accessibilityLabel={`${t('common.unblock')} ${user.name ?? ''}`}
        onPress={press}
      >
        {t('common.unblock')}
      </KivButton>
    </Pressable>
  );
});
