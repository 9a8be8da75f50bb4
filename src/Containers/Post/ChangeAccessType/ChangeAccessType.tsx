import { TouchableOpacity, View } from 'react-native';

import { Header } from '@/Components/Header';
import { HeaderAction } from '@/Components/Header/HeaderAction';
import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { RadioButton } from '@/Components/RadioButton';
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
  const { accessType, canSubmit, handlers } = useChangeAccessTypeLogic(props);

  return (
    <View style={styles.container}>
      <Header
        title={t('common.change.privacy.setting')}
        RightComponent={
          <HeaderAction disabled={!canSubmit} loading={props.isUpdating} onPress={handlers.ON_SUBMIT}>
            {t('common.done')}
          </HeaderAction>
        }
      />
      <View style={styles.options} accessibilityRole="radiogroup">
        {ACCESS_TYPES.map(({ id, name, description }) => (
          <TouchableOpacity
            key={id}
            style={styles.option}
            activeOpacity={0.8}
            accessibilityRole="radio"
            aria-checked={id === accessType}
            onPress={handlers.ON_CHANGE_ACCESS_TYPE(id)}
          >
            <KivIcon name={ACCESS_TYPE_ICON_JSON[id]} style={styles.icon} />
            <View style={styles.texts}>
              <KivText type={TEXT_TYPE.HEADING_4}>{t(name)}</KivText>
              <KivText type={TEXT_TYPE.TITLE_2} color={dynamicColors.gray}>
                {t(description)}
              </KivText>
            </View>
            <RadioButton selected={id === accessType} />
          </TouchableOpacity>
        ))}
      </View>
    </View>
  );
});
