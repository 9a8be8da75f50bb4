import { ScrollView, View } from 'react-native';

import { BookmarkButton } from '@/Components/BookmarkButton';
import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { getVoucherPeriod } from '@/Components/CardVoucher';
import { Header } from '@/Components/Header';
import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { MediaLayout } from '@/Components/MediaLayout';
import { MenuButton } from '@/Components/MenuButton';
import { MessageAvatar } from '@/Components/MessageAvatar';
import { RecordPlace } from '@/Components/RecordPlace';
import { LOCATION_VERIFY_STATUS } from '@/Config/verifyStatus';
import { useRecord } from '@/HOOK/useRecord';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { Size, TEXT_TYPE } from '@/Themes';

import type { Props } from '.';
import { Heading } from './Heading';
import { SameVoucher } from './SameVoucher';
import { useVoucherDetailMenu } from './useVoucherDetailMenu';
import { useStyles } from './VoucherDetail.styles';
import { VoucherLocation } from './VoucherLocation';

const VerifyBadge = ({ isVerified }: { isVerified: boolean }) => {
  const { styles, dynamicColors } = useStyles();
  const color = isVerified ? dynamicColors.lima : dynamicColors.gray;
  return (
    <View style={styles.badge}>
      <KivIcon name={isVerified ? 'verified-check' : 'unverified-check'} size={Size.width16} color={color} />
      <KivText type={TEXT_TYPE.TIPS_2} color={color}>
        {t(isVerified ? 'common.verified' : 'common.not.verified')}
      </KivText>
    </View>
  );
};

/** All about one voucher, and others like it. */
export const VoucherDetail = withMemo((props: Props) => {
  const { voucherId, voucher, getVoucherDetail } = props;
  const { styles, dynamicColors } = useStyles();
  const load = useRecord(voucherId, (callback) => getVoucherDetail({ voucherId, callback }));
  const { openMenu, renderMenu } = useVoucherDetailMenu(props);
  const isKnown = !!voucher && !load.isGone;

  const openCreator = (userId: number) => push(ROUTE_NAME.OTHER_PROFILE, { userId, isGoBack: true });
  return (
    <View style={styles.screen}>
      <Header title={t('voucher.detail')} RightComponent={isKnown && <MenuButton onPress={openMenu} />} />
      {isKnown ? (
        <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
          <MediaLayout mediaList={voucher.mediaContents} />
          <View style={styles.texts}>
            <BookmarkButton
              voucherId={voucher.id}
              isActive={voucher.isSaved}
              style={[styles.bookmark, voucher.mediaContents.length === 0 && styles.bookmarkAlone]}
              iconStyle={styles.bookmarkIcon}
            />
            <KivText type={TEXT_TYPE.HEADING_4} style={styles.name}>
              {voucher.name}
            </KivText>
            <VerifyBadge isVerified={voucher.verifyStatus === LOCATION_VERIFY_STATUS.ACCEPTED} />
            <KivText>{`${t('common.time')}: ${getVoucherPeriod(voucher)}`}</KivText>
            <VoucherLocation places={voucher.voucherLocationList} />
            <Heading icon="info-1">{t('voucher.user.manual')}</Heading>
            <KivText>{voucher.guide}</KivText>
            <Heading icon="tick-outline">{t('voucher.condition.apply')}</Heading>
            <KivText>{voucher.condition}</KivText>
            {!!voucher.creatorId && (
              <>
                <Heading icon="message">{t('common.contact.creator')}</Heading>
                <ButtonPreventDoubleClick
                  style={styles.creator}
                  onPress={() => openCreator(voucher.creatorId!)}
                >
                  <MessageAvatar
                    source={voucher.creatorAvatar}
                    pictureBlur={voucher.creatorAvatarBlur}
                    style={styles.avatar}
                  />
                  <KivText type={TEXT_TYPE.TITLE_1} color={dynamicColors.azureRadiance}>
                    {voucher.creatorName}
                  </KivText>
                </ButtonPreventDoubleClick>
              </>
            )}
          </View>
          <SameVoucher voucherId={voucherId} />
        </ScrollView>
      ) : (
        <RecordPlace load={load} />
      )}
      {renderMenu()}
    </View>
  );
});
