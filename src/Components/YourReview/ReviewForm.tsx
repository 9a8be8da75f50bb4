import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivButton } from '@/Components/KivButton';
import { KivIcon } from '@/Components/KivIcon';
import { KivInput } from '@/Components/KivInput';
import { MediaSelectedList } from '@/Components/MediaSelectedList';
import { MessageValidate } from '@/Components/MessageValidate';
import { Rating } from '@/Components/Rating';
import { MAX_LENGTH_POST } from '@/Config/postLimits';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { useFormLock } from '@/HOOK/useFormLock';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Size } from '@/Themes';
import { getFieldProps, getFieldState } from '@/Utils/forms';

import { useStyles } from './styles';
import type { YourReviewProps } from './types';
import { useYourReviewLogic } from './YourReview.logic';

/** The rating, the text and the media of a review. */
export const ReviewForm = withMemo((props: YourReviewProps) => {
  const { styles, dynamicColors } = useStyles();
  const { form, handlers, renderLeaveQuestion } = useYourReviewLogic(props);
  const { ratting, medias } = form.values;
  const pointerEvents = useFormLock(form.isSubmitting);
  return (
    <>
      <View pointerEvents={pointerEvents} style={styles.fields}>
        <Rating
          values={[ratting]}
          onValuesChangeFinish={handlers.ON_CHANGE_RATTING}
          containerStyle={styles.rating}
        />
        <MessageValidate {...getFieldState('ratting', form)} />
        <View>
          <KivInput
            {...getFieldProps('content', form)}
            placeholder={t('location.review.placeholder')}
            accessibilityLabel={t('location.review.placeholder')}
            multiline
            numberOfLines={6}
            maxLength={MAX_LENGTH_POST}
            style={styles.text}
          />
          <ButtonPreventDoubleClick
            ignoreHitSlop
            accessibilityLabel={t('common.add.image.or.video')}
            style={styles.gallery}
            onPress={handlers.ON_SELECT_IMAGE}
          >
            <KivIcon name="gallery" size={Size.width20} color={dynamicColors.gray} />
          </ButtonPreventDoubleClick>
        </View>
        <MediaSelectedList
          medias={medias}
          onRemoveImage={handlers.ON_REMOVE_IMAGE}
          containerStyle={styles.medias}
        />
      </View>
      <KivButton
        type={BUTTON_TYPE.SOLID_SMALL}
        color={Colors.azureRadiance}
        textColor={Colors.white}
        loading={form.isSubmitting}
        style={styles.send}
        onPress={() => void handlers.ON_SEND()}
      >
        {t('common.send')}
      </KivButton>
      {renderLeaveQuestion()}
    </>
  );
});
