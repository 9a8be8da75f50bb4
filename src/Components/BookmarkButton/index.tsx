import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { RoundButton } from '@/Components/RoundButton';
import { useCreateBookmark } from '@/HOOK/useCreateBookmark';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { RequireLoginService } from '@/Navigation/service';
import type { PlaceIds } from '@/State/Location';
import { Colors } from '@/Themes';

type BookmarkButtonProps = PlaceIds & {
  /** In place of a place's id. */
  voucherId?: number;
  /** Whether it is saved already. */
  isActive?: boolean;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<TextStyle>;
};

/** Saves a place or a voucher; stands on the picture of its card. */
export const BookmarkButton = withMemo((props: BookmarkButtonProps) => {
  const { whereId, drinkId, foodId, stayId, spaId, voucherId, isActive, style, iconStyle } = props;
  const { createBookmarkHandlers, createBookmarkLoading } = useCreateBookmark();
  const save = RequireLoginService.handle(() => {
    if (voucherId) return createBookmarkHandlers.ON_SAVE_VOUCHER_TO_BOOKMARK({ voucherId });
    const ids = Object.entries({ whereId, drinkId, foodId, stayId, spaId }).filter(([, id]) => id);
    return createBookmarkHandlers.ON_SAVE_LOCATION_TO_BOOKMARK(Object.fromEntries(ids));
  });
  return (
    <RoundButton
      icon="bookmark"
      label={t(isActive ? 'common.saved' : 'common.save')}
      isActive={isActive}
      loading={createBookmarkLoading}
      color={isActive ? Colors.sunglow : Colors.black04}
      textColor={Colors.white}
      style={style}
      iconStyle={iconStyle}
      onPress={() => void save()}
    />
  );
});
