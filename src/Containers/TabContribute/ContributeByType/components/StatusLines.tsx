import { View, type StyleProp, type ViewStyle } from 'react-native';

import { KivText } from '@/Components/KivText';
import { BlockedLine } from '@/Components/LockCover';
import type { LOCATION_VERIFY_STATUS } from '@/Config/verifyStatus';
import { LOCATION_VERIFY_STATUS_JSON } from '@/Constants/verifyStatus';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { TEXT_TYPE } from '@/Themes';

type Props = {
  statuses: (string | null | undefined | false)[];
  /** Already translated; by itself it speaks of a place. */
  blockedText?: string;
  blocked?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Below a contribution: what has become of it, unless all is well. */
export const StatusLines = withMemo(({ statuses, blocked, blockedText, style }: Props) => (
  <View style={style}>
    {[...new Set(statuses)].map((status) => {
      const look = status && LOCATION_VERIFY_STATUS_JSON[status as LOCATION_VERIFY_STATUS];
      const text = look && t(look.label);
      return (
        !!text && (
          <KivText key={status} type={TEXT_TYPE.TIPS_2} color={look.textColor}>
            {text}
          </KivText>
        )
      );
    })}
    {blocked && <BlockedLine text={blockedText} />}
  </View>
));
