import { ActivityIndicator, TouchableOpacity, View } from 'react-native';

import { Header } from '@/Components/Header';
import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { RadioButton } from '@/Components/RadioButton';
import { TouchableScale } from '@/Components/TouchableScale';
import { ACCESS_TYPE_ICON_JSON, ACCESS_TYPES } from '@/Config/posts';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { TEXT_TYPE } from '@/Themes';

import type { Props } from '.';
import { useChangeAccessTypeLogic } from './ChangeAccessType.logic';
import { useStyles } from './ChangeAccessType.styles';

/** Lets the owner of a post choose who may see it. */
export const ChangeAccessType = withMemo((props: Props) => {
  const { styles, dynamicColors } = useStyles();
  const { state, canSubmit, handlers } = useChangeAccessTypeLogic(props);

  const done = (
    <TouchableScale
      style={[styles.done, !canSubmit && !state.loading && styles.disabled]}
      disabled={!canSubmit}
      accessibilityLabel={t('common.done')}
      aria-busy={state.loading}
      onPress={handlers.ON_SUBMIT}
    >
      {state.loading ? (
        <ActivityIndicator color={dynamicColors.azureRadiance} />
      ) : (
        <KivText type={TEXT_TYPE.TITLE_1} color={dynamicColors.azureRadiance}>
          {t('common.done')}
        </KivText>
      )}
    </TouchableScale>
  );

  return (
    <View style={styles.container}>
      <Header
        title={t('common.change.privacy.setting')}
        titleType={TEXT_TYPE.HEADING_4}
        RightComponent={done}
      />
      <View style={styles.options} accessibilityRole="radiogroup">
        {ACCESS_TYPES.map(({ id, name, description }) => (
          <TouchableOpacity
            key={id}
            style={styles.option}
            activeOpacity={0.8}
            accessibilityRole="radio"
            aria-checked={id === state.accessType}
            onPress={handlers.ON_CHANGE_ACCESS_TYPE(id)}
          >
            <KivIcon name={ACCESS_TYPE_ICON_JSON[id]} style={styles.icon} />
            <View style={styles.texts}>
              <KivText type={TEXT_TYPE.HEADING_4}>{t(name)}</KivText>
              <KivText type={TEXT_TYPE.TITLE_2} color={dynamicColors.gray}>
                {t(description)}
              </KivText>
            </View>
            <RadioButton selected={id === state.accessType} />
          </TouchableOpacity>
        ))}
      </View>
    </View>
  );
});
