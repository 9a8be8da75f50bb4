import { View } from 'react-native';
import { FadeIn } from 'react-native-reanimated';

import { Header } from '@/Components/Header';
import { Loading } from '@/Components/Loading';
import { Modal } from '@/Components/Modal';
import { PagesFailure } from '@/Components/PagedList/PagesFailure';
import { useModalEvent } from '@/HOOK/useModalEvent';
import { usePagesLine } from '@/HOOK/usePagesLine';
import { Colors } from '@/Themes';

import type { PlaceProps } from './createLazy';
import { useStyles } from './styles';

/** The spinner appears late: most parts have loaded by then. There is nothing yet that it could cover. */
const spinner = (
  <Loading isLoading entering={FadeIn.delay(400)} style={{ backgroundColor: Colors.transparent }} />
);

const Failure = ({ onRetry }: { onRetry: () => void }) => (
  <PagesFailure isOffline={usePagesLine(true, onRetry)} onRetry={onRetry} />
);

export function PartPlace({ hasFailed, onRetry }: PlaceProps<unknown>) {
  return hasFailed ? <Failure onRetry={onRetry} /> : spinner;
}

type ScreenProps = { navigation: { getState: () => { index: number } } };

export function ScreenPlace({ hasFailed, onRetry, given }: PlaceProps<ScreenProps>) {
  const { styles } = useStyles();
  if (!hasFailed) return spinner;
  return (
    <View style={styles.screen}>
      {given.navigation.getState().index > 0 && <Header />}
      <View style={styles.centre}>
        <Failure onRetry={onRetry} />
      </View>
    </View>
  );
}

export type DialogProps = { isVisible: boolean; onCloseModal: () => void };

/** While it is loading the user may go elsewhere: it must not open there. */
export function DialogPlace({ hasFailed, onRetry, given }: PlaceProps<DialogProps>) {
  const { styles } = useStyles();
  const { isVisible, onCloseModal } = given;
  const close = () => onCloseModal();
  useModalEvent(isVisible, close);
  return (
    <Modal isVisible={isVisible && hasFailed} onBackdropPress={close}>
      <View style={styles.dialog}>
        <Failure onRetry={onRetry} />
      </View>
    </Modal>
  );
}
