import type { ReactNode } from 'react';
import { View } from 'react-native';

import { FormScroll } from '@/Components/FormScroll';
import { Header } from '@/Components/Header';
import { HeaderAction } from '@/Components/Header/HeaderAction';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

import { useStyles } from './styles';

type Props = {
  title: string;
  buttonText?: string;
  /** Whether there is something to send. */
  isReady?: boolean;
  form: { isSubmitting: boolean; refusals: number };
  onSubmit: () => void;
  /** Takes the place of the fields until there is something to fill in. */
  placeholder?: ReactNode;
  children: ReactNode;
};

/** A screen that is one form: its fields one below the other, and what sends them at the top. */
export const FormPage = withMemo((props: Props) => {
  const { title, buttonText = t('common.done'), isReady = true, form, onSubmit } = props;
  const { styles } = useStyles();
  return (
    <View style={styles.page}>
      <Header
        title={title}
        RightComponent={
          <HeaderAction disabled={!isReady} loading={form.isSubmitting} onPress={onSubmit}>
            {buttonText}
          </HeaderAction>
        }
      />
      {props.placeholder || (
        <FormScroll form={form} style={styles.scroll} contentContainerStyle={styles.fields}>
          {props.children}
        </FormScroll>
      )}
    </View>
  );
});
