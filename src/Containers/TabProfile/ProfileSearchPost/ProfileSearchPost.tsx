import { useState } from 'react';
import { View } from 'react-native';
import Animated, { FlipInXUp, FlipOutXDown } from 'react-native-reanimated';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { BackButton } from '@/Components/Header/BackButton';
import { KivDateTimePickerModal } from '@/Components/KivDateTimePickerModal';
import { KivIcon } from '@/Components/KivIcon';
import { KivInputSearch } from '@/Components/KivInputSearch';
import { KivText } from '@/Components/KivText';
import { useOpening } from '@/Components/modalKit/useOpening';
import { TabPages } from '@/Components/TabPages';
import { TAB_PROFILE_SEARCH_POST } from '@/Config/account';
import { FORMAT_DATE_TO_SHOW } from '@/Config/dates';
import { SHORT_PAUSE, useSearchText } from '@/Components/KivInputSearch/useSearchText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { getLocale, t } from '@/Locales';
import { goBack } from '@/Navigation/service';
import { formatDate } from '@/Utils/dates';

import { useStyles } from './ProfileSearchPost.styles';
import { SearchPostByLocation, SearchPostByTime } from './tabs';

const { TIME, LOCATION } = TAB_PROFILE_SEARCH_POST;

/** Finds the user's own posts by day or by area. */
export const ProfileSearchPost = withMemo(() => {
  const { styles, dynamicColors } = useStyles();
  const [index, setIndex] = useState(0);
  const [keyword, search] = useSearchText(SHORT_PAUSE);
  const [day, setDay] = useState(() => new Date());
  const picker = useOpening();
  const routes = [
    { key: TIME, title: t('common.time') },
    { key: LOCATION, title: t('common.location') },
  ];
  const dayText = formatDate(day, FORMAT_DATE_TO_SHOW);
  return (
    <View style={styles.screen}>
      <View style={styles.top}>
        <BackButton icon="back-outline" onPress={goBack} />
        {index === 0 ? (
          <Animated.View key={TIME} entering={FlipInXUp} exiting={FlipOutXDown} style={styles.box}>
            <ButtonPreventDoubleClick
              style={styles.day}
              accessibilityLabel={`${t('common.time')}: ${dayText}`}
              onPress={picker.open}
            >
              <KivText>{dayText}</KivText>
              <KivIcon name="calendar" color={dynamicColors.azureRadiance} aria-hidden />
            </ButtonPreventDoubleClick>
          </Animated.View>
        ) : (
          <Animated.View key={LOCATION} entering={FlipInXUp} exiting={FlipOutXDown} style={styles.box}>
            <KivInputSearch
              placeholder={t('common.enter.keyword')}
              defaultValue={keyword}
              onChangeText={search}
            />
          </Animated.View>
        )}
      </View>
      <TabPages
        lazy
        routes={routes}
        index={index}
        onChangeIndex={setIndex}
        renderScene={({ route }) =>
          route.key === LOCATION ? <SearchPostByLocation keyword={keyword} /> : <SearchPostByTime day={day} />
        }
      />
      {picker.isNeeded && (
        <KivDateTimePickerModal
          isVisible={picker.isVisible}
          date={day}
          maximumDate={new Date()}
          locale={getLocale()}
          onCancel={picker.close}
          onConfirm={(date) => {
            picker.close();
            setDay(date);
          }}
        />
      )}
    </View>
  );
});
