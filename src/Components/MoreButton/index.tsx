import { RoundButton } from '@/Components/RoundButton';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

type MoreButtonProps = { onPress: () => void };

/** Opens the menu of a card; stands on its picture. */
export const MoreButton = withMemo(({ onPress }: MoreButtonProps) => (
  <RoundButton icon="option-1" label={t('common.menu')} onPress={onPress} />
));
