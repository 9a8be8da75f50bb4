/*
 * Lays out the voucher screen: title with filter button, search field with the flag of the
 * country, and a grid whose header scrolls in the choice of area, the buttons and the kinds.
 * Search state and paging come from useVoucherLogic, and the inputs report back through its
 * handlers. The screen itself adds the opening of the filter and the notification that goes with
 * creating a voucher.
 */
import { View } from 'react-native';

import { ChooseArea } from '@/Components/ChooseArea';
import { Header } from '@/Components/Header';
import { KivButton } from '@/Components/KivButton';
import { KivIcon } from '@/Components/KivIcon';
import { KivImage } from '@/Components/KivImage';
import { KivInputSearch } from '@/Components/KivInputSearch';
import { ModalFilterVoucher } from '@/Components/ModalFilterVoucher';
import { useOpening } from '@/Components/modalKit/useOpening';
import { TouchableScale } from '@/Components/TouchableScale';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Size } from '@/Themes';

import type { Props } from '.';
import { useModalNotification } from '../components/useModalNotification';
import { VoucherGrid } from '../components/VoucherGrid';
import { VoucherItem } from '../components/VoucherItem';
import { VoucherKinds } from '../components/VoucherKinds';
import { useVoucherLogic } from './Voucher.logic';
import { useStyles } from './Voucher.styles';

/** Offers of places, by kind, word, country, area and time. */
export const Voucher = withMemo((props: Props) => {
  const { styles, dynamicColors } = useStyles();
  // Country and areas are passed back into ChooseArea below, so a country picked on the other
  // screen shows up there as well, with its areas emptied.
  const { state, q, country, areaList, pages, handlers } = useVoucherLogic(props);
  // Tracks the panel and not the period. isNeeded decides whether the modal is mounted and
  // isVisible whether it shows; the chosen days are kept in the logic's state, so they outlive the
  // modal.
  const filter = useOpening();
  const { renderModalNotification, ON_CREATE_VOUCHER } = useModalNotification();
  // One of the two days is enough. It shows the dot on the filter button and also makes the grid
  // treat its rows as a search, even when no word is typed.
  const isFiltered = !!(state.startTime || state.endTime);
  // Shared by the two buttons in the header so that they look alike; as const keeps the literal
  // type of the button kind.
  const outline = {
    type: BUTTON_TYPE.OUTLINE_SMALL,
    color: dynamicColors.azureRadiance,
    textColor: dynamicColors.azureRadiance,
  } as const;

  // Handed to the grid as an element and not drawn above it, so the grid decides where it stands
  // among the rows.
  const header = (
    <View style={styles.head}>
      <ChooseArea
        defaultCountry={country}
        defaultAreaList={areaList}
        onChangeAreaList={handlers.ON_CHANGE_AREA_LIST}
        containerStyle={styles.area}
      />
      <View style={styles.actions}>
        <KivButton {...outline} icon="plus" style={styles.create} onPress={ON_CREATE_VOUCHER}>
          {t('common.create.voucher')}
        </KivButton>
        <KivButton
          {...outline}
          isOnlyIcon
          icon="ticker-star"
          accessibilityLabel={t('common.my.voucher')}
          style={styles.mine}
          onPress={handlers.ON_MY_VOUCHER}
        />
      </View>
      <VoucherKinds selectedId={state.indexCategory} onChange={handlers.ON_SELECT_CATEGORY} />
    </View>
  );
  // The flag sits inside the search field as its child, and its hitSlop of 0 keeps presses beside
  // it for the text input. Its label names the current country, or nothing after the colon while
  // none is known.
  return (
    <View style={styles.screen}>
      <Header
        title={t('common.voucher')}
        RightComponent={
          <TouchableScale style={styles.filter} accessibilityLabel={t('common.filter')} onPress={filter.open}>
            <KivIcon name="filter-outline" size={Size.width20} color={dynamicColors.black} />
            {isFiltered && <View style={styles.dot} />}
          </TouchableScale>
        }
      />
      <KivInputSearch
        placeholder={t('common.enter.keyword')}
        onChangeText={handlers.ON_CHANGE_TEXT_SEARCH}
        containerStyle={styles.field}
      >
        <TouchableScale
          hitSlop={0}
          style={styles.flagButton}
          accessibilityLabel={`${t('common.choose.country')}: ${country?.name ?? ''}`}
          onPress={handlers.ON_CHOOSE_COUNTRY}
        >
          <KivImage
            source={country?.flagPicture}
            pictureBlur={country?.flagPictureBlur}
            style={styles.flag}
          />
        </TouchableScale>
      </KivInputSearch>
      <VoucherGrid
        pages={pages}
        isSearch={!!q || isFiltered}
        header={header}
        renderVoucher={(entry) => <VoucherItem item={entry} />}
      />
      {filter.isNeeded && (
        <ModalFilterVoucher
          isVisible={filter.isVisible}
          onCloseModal={filter.close}
          onApply={handlers.ON_APPLY_PERIOD}
        />
      )}
      {renderModalNotification()}
    </View>
  );
});
