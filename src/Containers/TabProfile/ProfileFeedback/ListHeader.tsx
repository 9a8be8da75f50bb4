import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivButton } from '@/Components/KivButton';
import { KivIcon } from '@/Components/KivIcon';
import { KivInput } from '@/Components/KivInput';
import { KivText } from '@/Components/KivText';
import { MediaSelectedList } from '@/Components/MediaSelectedList';
import { TEXT_LENGTH } from '@/Config/textLengths';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Size } from '@/Themes';

import { SenderRow } from '../components/SenderRow';
import { useFeedbackForm } from '../components/useFeedbackForm';
import { useStyles } from './ProfileFeedback.styles';

type Props = { name?: string | null; avatar?: string | null };

/** The team asks, the user writes. */
export const ListHeader = withMemo(({ name, avatar = null }: Props) => {
  const { styles, dynamicColors } = useStyles();
  const { medias, isSending, canSend, fieldProps, handlers } = useFeedbackForm();
  return (
    <View style={styles.form}>
      <SenderRow name={t('common.tavuro.support')} />
      <KivText>{t('tavuro.support.description')}</KivText>
      <SenderRow name={name ?? ''} avatar={avatar} date={null} />
      <KivInput
        {...fieldProps}
        message={undefined}
        placeholder={t('tavuro.support.placeholder')}
        accessibilityLabel={t('tavuro.support.placeholder')}
        multiline
        numberOfLines={6}
        textAlignVertical="top"
        maxLength={TEXT_LENGTH.MAX_FEEDBACK}
        style={styles.text}
      />
      <ButtonPreventDoubleClick style={styles.add} disabled={isSending} onPress={handlers.ON_SELECT_IMAGE}>
        <KivIcon name="plus" size={Size.width18} color={dynamicColors.azureRadiance} aria-hidden />
        <KivText color={dynamicColors.azureRadiance}>{t('common.add.image')}</KivText>
      </ButtonPreventDoubleClick>
      <MediaSelectedList medias={medias} onRemoveImage={isSending ? undefined : handlers.ON_REMOVE_IMAGE} />
      <KivButton
        type={BUTTON_TYPE.SOLID_SMALL}
        color={Colors.azureRadiance}
        textColor={Colors.white}
        disabled={!canSend}
        loading={isSending}
        onPress={() => void handlers.ON_SUBMIT()}
      >
        {t('common.send')}
      </KivButton>
    </View>
  );
});
