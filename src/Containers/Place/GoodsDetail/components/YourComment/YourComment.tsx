import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { CurrencyField } from '@/Components/CurrencyField';
import { KivButton } from '@/Components/KivButton';
import { KivIcon } from '@/Components/KivIcon';
import { KivInput } from '@/Components/KivInput';
import { KivText } from '@/Components/KivText';
import { MediaSelectedList } from '@/Components/MediaSelectedList';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { useFormLock } from '@/HOOK/useFormLock';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Size, TEXT_TYPE } from '@/Themes';
import { getFieldPriceProps, getFieldProps } from '@/Utils/forms';

import type { Props } from '.';
import { Author } from '../Author';
import { checkIsBlank } from './form';
import { useYourCommentLogic } from './YourComment.logic';
import { useStyles } from './YourComment.styles';

/** Where the user tells the price that they have seen, or changes what they told. */
export const YourCommentView = withMemo((props: Props) => {
  const { currentUser, avatar, loading } = props;
  const { styles } = useStyles();
  const { form, handlers } = useYourCommentLogic(props);
  const { image, currencyId, updateInformation } = form.values;
  const price = getFieldPriceProps('price', form, '', currencyId);
  const content = getFieldProps('content', form);
  const pointerEvents = useFormLock(form.isSubmitting && !!updateInformation);
  return (
    <View style={styles.box}>
      <View>
        <KivText type={TEXT_TYPE.HEADING_4} accessibilityRole="header" style={styles.center}>
          {t('common.your.comment')}
        </KivText>
        <KivText style={styles.center}>{t('item.price.comment.description')}</KivText>
      </View>
      <Author
        name={currentUser?.name}
        avatar={avatar}
        label={currentUser?.label as Record<string, unknown> | undefined}
      />
      <View pointerEvents={pointerEvents} style={styles.fields}>
        <View style={styles.row}>
          <KivInput
            {...price}
            accessibilityLabel={t('common.price')}
            placeholder={t('common.price')}
            keyboardType="decimal-pad"
            containerStyle={styles.price}
            style={styles.priceText}
          />
          <CurrencyField
            value={currencyId}
            onChange={handlers.ON_CHANGE_CURRENCY}
            containerStyle={styles.currency}
          />
        </View>
        <View>
          <KivInput
            {...content}
            multiline
            textAlignVertical="top"
            accessibilityLabel={t('common.comment.something')}
            placeholder={t('common.comment.something')}
            style={styles.content}
          />
          <ButtonPreventDoubleClick
            ignoreHitSlop
            accessibilityLabel={t('common.picture')}
            style={styles.addPicture}
            onPress={handlers.ON_SELECT_IMAGE}
          >
            <KivIcon name="picture" size={Size.width20} color={Colors.harlequin} />
          </ButtonPreventDoubleClick>
        </View>
        <MediaSelectedList
          medias={image ? [image] : []}
          containerStyle={styles.picture}
          onRemoveImage={handlers.ON_REMOVE_IMAGE}
        />
      </View>
      <View style={styles.buttons}>
        {updateInformation && (
          <KivButton
            type={BUTTON_TYPE.OUTLINE_SMALL}
            style={styles.button}
            onPress={handlers.ON_CANCEL_UPDATE}
          >
            {t('common.cancel')}
          </KivButton>
        )}
        <KivButton
          type={BUTTON_TYPE.SOLID_SMALL}
          style={styles.button}
          loading={loading}
          disabled={checkIsBlank(form.values)}
          onPress={() => void handlers.ON_SUBMIT()}
        >
          {t(updateInformation ? 'common.save' : 'common.send')}
        </KivButton>
      </View>
    </View>
  );
});
