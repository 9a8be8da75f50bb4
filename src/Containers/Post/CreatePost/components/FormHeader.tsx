import Animated, { ZoomInRotate } from 'react-native-reanimated';

import { Header } from '@/Components/Header';
import { KivButton } from '@/Components/KivButton';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { KivStyleSheet } from '@/Themes';

type Props = { title: string; buttonText: string; isSending: boolean; onNext: () => void };

const styles = KivStyleSheet.create({ button: { height: 34, paddingVertical: 0 } });

const ENTERING = ZoomInRotate.delay(200);

/** Stands still while the user types. */
export const FormHeader = withMemo(({ title, buttonText, isSending, onNext }: Props) => (
  <Header
    title={title}
    RightComponent={
      <Animated.View entering={ENTERING}>
        <KivButton type={BUTTON_TYPE.SOLID_SMALL} loading={isSending} style={styles.button} onPress={onNext}>
          {buttonText}
        </KivButton>
      </Animated.View>
    }
  />
));
