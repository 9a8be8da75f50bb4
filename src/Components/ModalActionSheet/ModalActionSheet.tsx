import { MenuSheet } from '@/Components/MenuSheet';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

import { OPTIONS_DEFAULT, type ACTION_TYPE, type ActionOption } from './types';

export type ModalActionSheetProps = {
  isVisible: boolean;
  /** The last one stands apart and only closes the sheet: its type is never reported. */
  options?: ActionOption[];
  /** Place of the option in the colour of danger; by itself the one before the last. */
  destructiveButtonIndex?: number;
  /** Called once the sheet has gone. */
  onPress?: (type: ACTION_TYPE) => void;
  onCloseModal: () => void;
};

/** A menu of named choices, one of which is reported. New menus take `MenuSheet` itself. */
export const ModalActionSheet = withMemo((props: ModalActionSheetProps) => {
  const { isVisible, options = OPTIONS_DEFAULT, onPress, onCloseModal } = props;
  const { destructiveButtonIndex = options.length - 2 } = props;
  return (
    <MenuSheet
      isVisible={isVisible}
      onCloseModal={onCloseModal}
      entries={options.slice(0, -1).map(({ type, label }, index) => ({
        text: t(label),
        isDangerous: index === destructiveButtonIndex,
        isAfterHiding: true,
        onPress: () => onPress?.(type),
      }))}
      closing={{ text: t(options.at(-1)?.label) }}
    />
  );
});
