import { ScrollView, View } from 'react-native';

import { Header } from '@/Components/Header';
import { InputContent } from '@/Components/InputContent';
import { KivButton } from '@/Components/KivButton';
import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { Map } from '@/Components/lazyOnes';
import { KeyboardSpace } from '@/Components/Modal/KeyboardSpace';
import { Sharer } from '@/Components/ModalShare/Sharer';
import { Suggestion } from '@/Components/Suggestion';
import { TouchableRipple } from '@/Components/TouchableRipple';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Size, TEXT_TYPE } from '@/Themes';

import { TagUser } from '../CreatePost/components';
import type { Props } from '.';
import { useShareMyMapLogic } from './CreateShareMyMap.logic';
import { useStyles } from './CreateShareMyMap.styles';

/** Makes a post of the map of the places that the user has been to. */
export const CreateShareMyMap = withMemo(({ currentUser, avatar, route }: Props) => {
  const { styles, dynamicColors } = useStyles();
  const { map, draft, isSending, cursor, handlers, renderLeaveQuestion } = useShareMyMapLogic();
  const { content, tagUser, accessType } = draft;
  return (
    <View style={styles.screen}>
      <Header title={t('common.share.my.map')} />
      <ScrollView {...cursor.pageProps} style={styles.page}>
        <Map
          data={route.params?.data}
          isShowVisited
          mapHandler={map}
          onMapPress={handlers.ON_MAP_PRESS}
          style={styles.map}
        />
        <Sharer
          user={currentUser}
          avatar={avatar}
          accessType={accessType}
          onSubmit={handlers.ON_SUBMIT_ACCESS_TYPE}
          containerStyle={styles.author}
        />
        {tagUser.length > 0 && <TagUser listUser={tagUser} />}
        <InputContent {...cursor.textProps} value={content} onChangeText={handlers.ON_CHANGE_TEXT} />
        <KivButton
          type={BUTTON_TYPE.SOLID_SMALL}
          color={Colors.azureRadiance}
          textColor={Colors.white}
          loading={isSending}
          style={styles.share}
          onPress={() => void handlers.ON_NEXT()}
        >
          {t('common.share')}
        </KivButton>
        <TouchableRipple style={styles.tag} onPress={handlers.ON_SELECT_TAG_USER}>
          <KivIcon name="tag" size={Size.width20} color={dynamicColors.azureRadiance} aria-hidden />
          <KivText type={TEXT_TYPE.TITLE_1}>{t('common.tag.user')}</KivText>
        </TouchableRipple>
        <View style={styles.room} />
      </ScrollView>
      <KeyboardSpace />
      {cursor.suggestion && <Suggestion {...cursor.suggestion} originalValue={content} />}
      {renderLeaveQuestion()}
    </View>
  );
});
