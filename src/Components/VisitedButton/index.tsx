import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { RoundButton } from '@/Components/RoundButton';
import { useMyLocation } from '@/HOOK/useMyLocation';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { RequireLoginService } from '@/Navigation/service';
import { getPlaceKey, type PlaceIds } from '@/State/Location';
import { Colors, KivStyleSheet } from '@/Themes';
import { tellFailure } from '@/Utils/tellFailure';

export type VisitedButtonProps = PlaceIds & {
  /** Whether the user has been there already. */
  isActive?: boolean;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<TextStyle>;
};

const styles = KivStyleSheet.create({ button: { right: 40 } });

/** Marks a place as visited while the user is there; stands on its picture, left of `BookmarkButton`. */
export const VisitedButton = withMemo((props: VisitedButtonProps) => {
  const { isActive, style, iconStyle, ...ids } = props;
  const { myLocationHandlers, createMyLocationLoading } = useMyLocation();
  const checkIn = RequireLoginService.handle(() => {
    const { id, locationType } = getPlaceKey(ids);
    if (!id) return;
    myLocationHandlers.ON_CREATE_MY_LOCATION({
      id,
      locationType,
      callback: (failure) => failure && tellFailure(failure),
    });
  });
  return (
    <RoundButton
      icon="flag"
      label={t('common.visited')}
      isActive={isActive}
      loading={createMyLocationLoading}
      color={isActive ? Colors.azureRadiance : Colors.black04}
      textColor={Colors.white}
      style={[styles.button, style]}
      iconStyle={iconStyle}
      onPress={() => void checkIn()}
    />
  );
});
