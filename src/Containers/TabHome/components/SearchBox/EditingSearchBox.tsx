/*
 * Puts the search field in its editable form beside a back button, with a country picker inside it
 * and earlier choices below it. Typed text and pressed recent entries go up to the parent through
 * the two callbacks, and no search is started here. The chosen country goes the other way, into
 * the store, from where CountryButton reads the flag to show.
 */
import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivImage } from '@/Components/KivImage';
import { KivInputSearch } from '@/Components/KivInputSearch';
import { KivList } from '@/Components/KivList';
import { KivText } from '@/Components/KivText';
import { Modal } from '@/Components/Modal';
import { useOpening } from '@/Components/modalKit/useOpening';
import { RECENT_SEARCH_TYPE } from '@/Config/recentSearches';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { HomeSearchActions, HomeSearchSelectors, type CountryRecord } from '@/State/HomeSearch';
import type { RecentSearchEntry } from '@/State/RecentSearch';
import { tellFailure } from '@/Utils/tellFailure';

import { BackButton } from './BackButton';
import { CountryButton } from './CountryButton';
import { RecentPlace } from './RecentPlace';
import { useStyles } from './styles';

type Props = {
  /**
   * Gets the text as it is typed; any delay or trimming is up to the parent.
   */
  onChangeText: (text: string) => void;
  /**
   * Gets the whole stored entry and not only its keyword, so the parent can also use the extraData
   * of the place.
   */
  onPressRecentSearch: (entry: RecentSearchEntry) => void;
};

/** The search itself: a keyword, the country, and what was chosen before. */
export const EditingSearchBox = withMemo(({ onChangeText, onPressRecentSearch }: Props) => {
  const { styles } = useStyles();
  const dispatch = useAppDispatch();
  const countries = useAppSelector(HomeSearchSelectors.selectCountries);
  // isNeeded decides whether the modal is mounted at all and isVisible whether it shows, so it can
  // be mounted without being visible.
  const choice = useOpening();
  const open = () => {
    // Countries are asked for on the first opening and not again once some are in the store. While
    // the list is still empty, another press asks once more, which also serves as the retry.
    if (countries.length === 0) dispatch(HomeSearchActions.getCountriesRequest({ callback: tellFailure }));
    // Opens without waiting for the answer; the rows appear when the selector gives them.
    choice.open();
  };
  // The country is stored before the list closes. There is no separate confirmation: a press on a
  // row is the choice, and a press on the backdrop leaves the country as it was.
  const choose = (selectedCountry: CountryRecord) => {
    dispatch(HomeSearchActions.changeCountry({ selectedCountry }));
    choice.close();
  };
  return (
    <View style={styles.bar}>
      <BackButton />
      <KivInputSearch
        placeholder={t('common.enter.keyword')}
        onChangeText={onChangeText}
        autoFocus
        containerStyle={styles.editing}
        recentSearchType={RECENT_SEARCH_TYPE.HOME_SEARCH}
        recentSearchStyle={styles.recent}
        ignoreRecentSearchStyleInner
        renderRecentSearchItem={(row) => <RecentPlace {...row} onPress={onPressRecentSearch} />}
      >
        <CountryButton onPress={open} />
      </KivInputSearch>
      {choice.isNeeded && (
        <Modal
          isVisible={choice.isVisible}
          animationIn="fadeIn"
          animationOut="fadeOut"
          onBackdropPress={choice.close}
          style={styles.place}
        >
          <View style={styles.countries}>
            <KivList
              data={countries}
              bounces
              isAnimatedList={false}
              renderItem={({ item }) => (
                <ButtonPreventDoubleClick ignoreHitSlop style={styles.row} onPress={() => choose(item)}>
                  <KivText style={styles.name}>{item.name}</KivText>
                  <KivImage
                    source={item.flagPicture}
                    pictureBlur={item.flagPictureBlur}
                    style={styles.flag}
                  />
                </ButtonPreventDoubleClick>
              )}
            />
          </View>
        </Modal>
      )}
    </View>
  );
});
