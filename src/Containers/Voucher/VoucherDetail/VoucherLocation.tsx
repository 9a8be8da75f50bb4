import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivText } from '@/Components/KivText';
import { LOCATION_VERIFY_STATUS } from '@/Config/verifyStatus';
import { VOUCHER_LOCATION_TYPE } from '@/Config/vouchers';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import type { VoucherLocationEntry } from '@/State/Voucher';
import { TEXT_TYPE } from '@/Themes';

import { Heading } from './Heading';
import { useStyles } from './VoucherDetail.styles';

const checkCanOpen = ({ type, verifyStatus }: VoucherLocationEntry) =>
  type === VOUCHER_LOCATION_TYPE.SYSTEM && verifyStatus === LOCATION_VERIFY_STATUS.ACCEPTED;

/** Where a voucher counts. Places that the app knows can be opened. */
export const VoucherLocation = withMemo(({ places }: { places: readonly VoucherLocationEntry[] }) => {
  const { styles, dynamicColors } = useStyles();
  return (
    <View style={styles.places}>
      <Heading icon="pin-outline">{t('voucher.place.application')}</Heading>
      {places
        .filter(({ locationName, locationAddress }) => locationName || locationAddress)
        .map((place) => {
          const canOpen = checkCanOpen(place);
          return (
            <ButtonPreventDoubleClick
              key={place.id}
              disabled={!canOpen}
              accessibilityRole={canOpen ? 'link' : 'text'}
              ignoreHitSlop
              style={styles.place}
              onPress={() => push(ROUTE_NAME.LOCATION_DETAIL, { data: place })}
            >
              <KivText type={TEXT_TYPE.TITLE_1} color={canOpen ? dynamicColors.azureRadiance : undefined}>
                {place.locationName}
              </KivText>
              <KivText type={TEXT_TYPE.TIPS_2}>{place.locationAddress}</KivText>
            </ButtonPreventDoubleClick>
          );
        })}
    </View>
  );
});
