/*
 * Shows the access type of a post as a small pill and opens a dialog to change it. The value comes
 * in as a prop and the dialog's choice goes straight to `onSubmit`; nothing is stored here, so the
 * pill changes only when the owner passes the new value back.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { ModalChangeAccessType } from '@/Components/ModalChangeAccessType';
import { useOpening } from '@/Components/modalKit/useOpening';
import { TouchableScale } from '@/Components/TouchableScale';
import { ACCESS_TYPE, ACCESS_TYPE_ICON_JSON } from '@/Config/posts';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Size, TEXT_TYPE } from '@/Themes';

const useStyles = getStylesHook({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 4,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 50,
    _backgroundColor: Colors.placeholder,
    dark: { _backgroundColor: Colors.mineShaft, borderWidth: 1, _borderColor: Colors.tundora },
  },
});

/**
 * Looked up by the value of `ACCESS_TYPE`, as the icons are: a new access type needs an entry here
 * as well. The entries are keys for `t`, translated at each render.
 */
const LABELS = { PUBLIC: 'common.public', FOLLOW: 'common.follow', PRIVATE: 'common.private' } as const;

export type SelectTypePostProps = {
  accessType?: ACCESS_TYPE | null;
  /** Its owner keeps the choice and gives it back as `accessType`. */
  onSubmit: (accessType: ACCESS_TYPE) => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Shows who may see a post; a press changes it. */
export const SelectTypePost = withMemo((props: SelectTypePostProps) => {
  const { onSubmit, containerStyle } = props;
  const { styles, isDarkMode } = useStyles();
  // Two flags with separate tasks: `isNeeded` decides whether the dialog is mounted at all,
  // `isVisible` whether it is open. Until the first is true, a list full of these pills carries no
  // dialogs.
  const { isNeeded, isVisible, open, close } = useOpening();
  const color = isDarkMode ? Colors.silver : Colors.gray;
  // Without a value the pill reads as private. This is for display only: `onSubmit` is not told,
  // so the owner still holds null or undefined until the user chooses.
  const accessType = props.accessType ?? ACCESS_TYPE.PRIVATE;
  return (
    <>
      <TouchableScale style={[styles.pill, containerStyle]} onPress={open}>
        <KivIcon name={ACCESS_TYPE_ICON_JSON[accessType]} size={Size.width12} color={color} aria-hidden />
        <KivText type={TEXT_TYPE.TITLE_2} color={color}>
          {t(LABELS[accessType])}
        </KivText>
        <KivIcon name="next" size={Size.width12} color={color} aria-hidden />
      </TouchableScale>
      {isNeeded && (
        <ModalChangeAccessType isVisible={isVisible} onCloseModal={close} onChangeAccessType={onSubmit} />
      )}
    </>
  );
});
