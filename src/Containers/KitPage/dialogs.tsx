/*
 * Offers buttons that raise banners and open sample dialogs. The open dialogs are held as a list
 * of names, so two can be open at once: a button adds a name, closing takes it out, and each
 * dialog looks for its own name to decide whether it is visible. Banners need none of this; their
 * functions are called directly.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { KivText } from '@/Components/KivText';
import { LanguageMenuTooltip } from '@/Components/LanguageMenuTooltip';
import { Modal } from '@/Components/Modal';
import { ModalAskLocationPermission } from '@/Components/ModalAskLocationPermission';
import { ModalReminderUpdate } from '@/Components/ModalReminderUpdate';
import { QuestionModal } from '@/Components/QuestionModal';
import { LANGUAGE } from '@/Config/language';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { Colors, Images, Metrics } from '@/Themes';
import {
  showErrorCreatePost,
  showErrorMessage,
  showInfoMessage,
  showSuccessMessage,
  showWarningMessage,
} from '@/Utils/flashMessage';

/**
 * Only the top corners of `sheet` are rounded, as `atBottom` puts it against the lower edge.
 */
const useStyles = getStylesHook({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, rowGap: 8, padding: 12 },
  menu: { padding: 12, _backgroundColor: Colors.tundora },
  sheet: {
    _width: Metrics.screenWidth,
    minHeight: 200,
    padding: 24,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.white,
  },
  atBottom: { justifyContent: 'flex-end' },
});

/**
 * The keys are the labels of the buttons, in this order; a new entry gets its button by itself.
 */
const banners = {
  Error: () => showErrorMessage({ message: 'Error', description: 'With a second line that tells more.' }),
  Success: () => showSuccessMessage({ message: 'Success' }),
  Warning: () => showWarningMessage({ message: 'Warning' }),
  Info: () => showInfoMessage({ message: 'Info' }),
  'Post failed': () =>
    showErrorCreatePost({ message: 'Post failed!', onRetry: () => showInfoMessage({ message: 'Again' }) }),
};

/**
 * A new name needs two things below: something that calls `show` with it, and a dialog that asks
 * `isOpen` for it.
 */
type Dialog = 'question' | 'second' | 'three' | 'sheet' | 'update' | 'permission';

const Small = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <KivButton type={BUTTON_TYPE.OUTLINE_SMALL} onPress={onPress}>
    {label}
  </KivButton>
);

/** Banners, dialogs and sheets; the question opens a second one and a banner of its own. */
export function Dialogs() {
  const { styles } = useStyles();
  // In order of opening: the first button makes it ['question'], and OK there makes it
  // ['question', 'second'], with both visible. A single name in place of the list would close the
  // first when the second opens.
  const [open, setOpen] = useState<Dialog[]>([]);
  const [language, setLanguage] = useState<LANGUAGE>(LANGUAGE.VI);
  const isOpen = (dialog: Dialog) => open.includes(dialog);
  // Returns a handler, so `onPress={show('sheet')}` opens nothing during the render.
  const show = (dialog: Dialog) => () => setOpen((others) => [...others, dialog]);
  // Takes out every copy of the name, so one call closes a dialog that was added twice. It works
  // on the latest list, so two calls in one press both count, even when they take out different
  // names.
  const hide = (dialog: Dialog) => () => setOpen((all) => all.filter((other) => other !== dialog));

  // The first question has no closing of its own: its Cancel only raises a banner with
  // `intoModal`, and its name leaves the list through `onApprove` of the second question. The one
  // with three answers closes on whichever is pressed.
  return (
    <>
      <View style={styles.row}>
        {Object.entries(banners).map(([label, raise]) => (
          <Small key={label} label={label} onPress={raise} />
        ))}
      </View>
      <View style={styles.row}>
        <Small label="Question" onPress={show('question')} />
        <Small label="Three answers" onPress={show('three')} />
        <Small label="Sheet" onPress={show('sheet')} />
        <Small label="Update" onPress={show('update')} />
        <Small label="Permission" onPress={show('permission')} />
      </View>
      <View style={styles.menu}>
        <LanguageMenuTooltip value={language} onChangeLanguage={setLanguage} />
      </View>

      <QuestionModal
        visible={isOpen('question')}
        questionText="Leave without saving?"
        description="OK opens a second dialog, whose OK closes both. Cancel raises a banner in this one."
        onApprove={show('second')}
        onReject={() => showErrorMessage({ message: 'In the dialog', intoModal: true })}
      />
      <QuestionModal
        visible={isOpen('second')}
        questionText="On top of the first"
        onCloseModal={hide('second')}
        onReject={hide('second')}
        onApprove={hide('question')}
      />
      <QuestionModal
        visible={isOpen('three')}
        questionText="Three answers and a picture"
        sourceImage={Images.map2}
        styleImage={{ width: 80, height: 80, marginBottom: 20 }}
        onReject={hide('three')}
        onApprove={hide('three')}
        onSelectThreeOption={hide('three')}
        threeBtnText="Delete"
        colorThreeBtn={Colors.sunsetOrange}
      />
      <Modal
        isVisible={isOpen('sheet')}
        onBackdropPress={hide('sheet')}
        animationIn="slideInUp"
        animationOut="slideOutDown"
        swipeDirection="down"
        onSwipeComplete={hide('sheet')}
        style={styles.atBottom}
      >
        <View style={styles.sheet}>
          <KivText>A sheet: pull it down or press beside it.</KivText>
        </View>
      </Modal>
      <ModalReminderUpdate
        visible={isOpen('update')}
        onCloseModal={hide('update')}
        onSubmit={hide('update')}
      />
      <ModalAskLocationPermission isVisible={isOpen('permission')} onCloseModal={hide('permission')} />
    </>
  );
}
