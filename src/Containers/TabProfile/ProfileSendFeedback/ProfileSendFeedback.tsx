import { View } from 'react-native';

import { Header } from '@/Components/Header';
import { HeaderAction } from '@/Components/Header/HeaderAction';
import { KivButton } from '@/Components/KivButton';
import { KivInput } from '@/Components/KivInput';
import { KivText } from '@/Components/KivText';
import { MediaSelectedList } from '@/Components/MediaSelectedList';
import { TEXT_LENGTH } from '@/Config/textLengths';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { KeyboardScrollView } from '@/Device/keyboard';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useIsOnTop } from '@/HOOK/useIsOnTop';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { goBack } from '@/Navigation/service';
import { Colors, Metrics, Size, TEXT_TYPE } from '@/Themes';

import { useFeedbackForm } from '../components/useFeedbackForm';

const useStyles = getStylesHook(() => ({
  screen: { flex: 1, backgroundColor: Colors.white },
  content: { rowGap: 14, padding: 12, _paddingBottom: Metrics.bottomTabBarHeight + Size.width20 },
  text: { minHeight: 120, paddingVertical: 12 },
}));

/** One message to the team, from a notice. */
export const ProfileSendFeedback = withMemo(() => {
  const { styles } = useStyles();
  const isOnTop = useIsOnTop();
  const { medias, isSending, fieldProps, handlers } = useFeedbackForm(() => isOnTop() && goBack());
  return (
    <View style={styles.screen}>
      <Header
        title={t('common.feedback')}
        RightComponent={
          <HeaderAction loading={isSending} onPress={() => void handlers.ON_SUBMIT()}>
            {t('common.send')}
          </HeaderAction>
        }
      />
      <KeyboardScrollView
        extra={30}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <KivInput
          {...fieldProps}
          placeholder={t('tavuro.support.placeholder')}
          accessibilityLabel={t('tavuro.support.placeholder')}
          multiline
          numberOfLines={6}
          textAlignVertical="top"
          maxLength={TEXT_LENGTH.MAX_FEEDBACK}
          style={styles.text}
        />
        <KivButton
          type={BUTTON_TYPE.OUTLINE_SMALL}
          icon="plus"
          disabled={isSending}
          onPress={handlers.ON_SELECT_IMAGE}
        >
          {t('common.add.image.or.video')}
        </KivButton>
        {medias.length > 0 && <KivText type={TEXT_TYPE.TITLE_1}>{t('common.attachments')}</KivText>}
        <MediaSelectedList medias={medias} onRemoveImage={handlers.ON_REMOVE_IMAGE} />
      </KeyboardScrollView>
    </View>
  );
});
