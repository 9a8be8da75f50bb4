import { View } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { KivInput } from '@/Components/KivInput';
import { KivInputDate } from '@/Components/KivInputDate';
import { GENDER_LIST } from '@/Config/account';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { HIT_SLOP } from '@/Constants/press';
import type { useForm } from '@/HOOK/useForm';
import { t } from '@/Locales';
import { Size } from '@/Themes';
import { getFieldProps } from '@/Utils/forms';

import { FORMAT_BIRTHDAY, isPublic, type Field, type ProfileValues } from './fields';
import { useStyles } from './styles';

type Props = { field: Field; form: ReturnType<typeof useForm<ProfileValues>> };

const GENDERS = [...GENDER_LIST];
const DOWN = { name: 'down', size: Size.width16 };

function Control({ field, form }: Props) {
  const { styles } = useStyles();
  const { key, label, maxLength, isRequire } = field;
  const props = { ...getFieldProps(key, form), label: { name: t(label), isRequire }, placeholder: t(label) };
  if (key === 'birthday')
    return (
      <KivInputDate
        {...props}
        placeholder={FORMAT_BIRTHDAY.toLowerCase()}
        format={FORMAT_BIRTHDAY}
        showIconRight={false}
      />
    );
  if (key === 'gender') return <KivInput {...props} suggestions={GENDERS} rightIconProps={DOWN} />;
  const isLong = key === 'introduction';
  return (
    <KivInput
      {...props}
      maxLength={maxLength}
      multiline={isLong}
      editable={key !== 'email'}
      keyboardType={key === 'phone' ? 'phone-pad' : 'default'}
      autoCapitalize={key === 'name' || key === 'address' ? 'words' : 'sentences'}
      style={[isLong && styles.long, key === 'email' && styles.readOnly]}
    />
  );
}

/** One field of the profile, with the eye that shows it to others or hides it from them. */
export function EditField({ field, form }: Props) {
  const { styles, dynamicColors } = useStyles();
  const { key, label } = field;
  const isShown = isPublic(key, form.values.publicField);
  const toggle = () =>
    form.setValues(({ publicField }) => ({ publicField: { ...publicField, [key]: !publicField[key] } }));
  return (
    <View style={styles.field}>
      <Control field={field} form={form} />
      {key !== 'name' && (
        <KivButton
          type={BUTTON_TYPE.ONLY_TEXT_SMALL}
          isOnlyIcon
          icon={isShown ? 'eye-outline' : 'eye-closed-outline'}
          iconStyle={styles.eyeIcon}
          textColor={isShown ? dynamicColors.azureRadiance : dynamicColors.gray}
          hitSlop={HIT_SLOP}
          style={styles.eye}
          accessibilityRole="switch"
          aria-checked={isShown}
          accessibilityLabel={`${t(label)}: ${t('common.public')}`}
          onPress={toggle}
        />
      )}
    </View>
  );
}
