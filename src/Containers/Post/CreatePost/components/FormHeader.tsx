import Animated, { ZoomInRotate } from 'react-native-reanimated';

import { Header } from '@/Components/Header';
import { KivButton } from '@/Components/KivButton';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';

type Props = { title: string; buttonText: string; isSending: boolean; onNext: () => void };

const ENTERING = ZoomInRotate.delay(200);

/** Stands still while the user types. */
export const FormHeader = withMemo(({ title, buttonText, isSending, onNext }: Props) => (
  <Header
    title={title}
    RightComponent={
      <Animated.View entering={ENTERING}>
        <KivButton type={BUTTON_TYPE.SOLID_SMALL} loading={isSending} onPress={onNext}>
          {buttonText}
        </KivButton>
      </Animated.View>
    }
  />
));
