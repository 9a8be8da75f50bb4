import { View } from 'react-native';

import { FormScroll } from '@/Components/FormScroll';
import { Header } from '@/Components/Header';
import { HeaderAction } from '@/Components/Header/HeaderAction';
import { useLeaveQuestion } from '@/Components/QuestionModal/useLeaveQuestion';
import { useAppDispatch } from '@/HOOK/useAppStore';
import { useKeptForm } from '@/HOOK/useKeptForm';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { ProfileActions, type UserRecord } from '@/State/Profile';
import { showSuccessMessage } from '@/Utils/flashMessage';
import { tellFailure } from '@/Utils/tellFailure';

import { Avatar } from '../components/ProfileInfo/Avatar';
import { useProfilePictures } from '../components/useProfilePictures';
import { EditField } from './EditField';
import { getValues, USER_FIELD_LIST, validate, type ProfileValues } from './fields';
import { useStyles } from './styles';

type Props = { userId: number; profile: UserRecord };

/** Lets the user change what they tell of themselves, and choose what others see of it. */
export const UpdateProfileInformation = withMemo(({ userId, profile }: Props) => {
  const { styles } = useStyles();
  const dispatch = useAppDispatch();
  const { onPressAvatar, renderPictureOptions } = useProfilePictures(userId);
  const form = useKeptForm(
    'profile',
    getValues(profile),
    validate,
    async ({ email: _email, ...values }: ProfileValues) => {
      const data = { ...values, publicField: JSON.stringify(values.publicField) };
      const error = await new Promise<unknown>((callback) =>
        dispatch(ProfileActions.updateProfileRequest({ data, callback })),
      );
      tellFailure(error);
      return !error;
    },
  );
  const { leave, renderLeaveQuestion } = useLeaveQuestion({ form });
  const save = async () => {
    if (!(await form.submit())) return;
    showSuccessMessage({ message: t('common.update.successful') });
    leave();
  };

  return (
    <View style={styles.screen}>
      <Header
        title={t('common.personal.info')}
        RightComponent={
          <HeaderAction loading={form.isSubmitting} onPress={() => void save()}>
            {t('common.save')}
          </HeaderAction>
        }
      />
      <FormScroll form={form} contentContainerStyle={styles.content}>
        <View style={styles.head}>
          <Avatar userId={userId} isOwner onPress={onPressAvatar} />
        </View>
        {USER_FIELD_LIST.map((field) => (
          <EditField key={field.key} field={field} form={form} />
        ))}
      </FormScroll>
      {renderPictureOptions()}
      {renderLeaveQuestion()}
    </View>
  );
});
