import type { StyleProp, ViewStyle } from 'react-native';

import { RoundButton } from '@/Components/RoundButton';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

type DeleteButtonProps = { onPress: () => void; style?: StyleProp<ViewStyle> };

/** Stands on the picture of a card. */
export const DeleteButton = withMemo(({ onPress, style }: DeleteButtonProps) => (
  <RoundButton icon="trash" label={t('common.delete')} style={style} onPress={onPress} />
));
