import type { ReactNode } from 'react';
import { View } from 'react-native';

import { FormScroll } from '@/Components/FormScroll';
import { Header } from '@/Components/Header';
import { KivButton } from '@/Components/KivButton';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { TEXT_TYPE } from '@/Themes';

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
  const { styles, dynamicColors } = useStyles();
  return (
    <View style={styles.page}>
      <Header
        title={title}
        titleType={TEXT_TYPE.BUTTON_1}
        RightComponent={
          <KivButton
            type={BUTTON_TYPE.ONLY_TEXT_SMALL}
            textColor={dynamicColors.azureRadiance}
            textStyle={styles.submitText}
            style={styles.submit}
            disabled={!isReady}
            loading={form.isSubmitting}
            onPress={onSubmit}
          >
            {buttonText}
          </KivButton>
        }
      />
      {props.placeholder || (
        <FormScroll refusals={form.refusals} style={styles.scroll} contentContainerStyle={styles.fields}>
          {props.children}
        </FormScroll>
      )}
    </View>
  );
});
