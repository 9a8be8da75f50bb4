import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { KivText } from '@/Components/KivText';
import { MiniMap } from '@/Components/lazyOnes';
import { Loading } from '@/Components/Loading';
import { MessageValidate } from '@/Components/MessageValidate';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { keyboard } from '@/Device/keyboard';
import { lifecycle } from '@/Device/lifecycle';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { Colors } from '@/Themes';
import { LatLng } from '@/Utils/coordinates';
import { getFieldState } from '@/Utils/forms';

import { getStepText, Label } from './Label';
import { useStyles } from './styles';
import type { ChosenPoint, PlaceValues, StepProps } from './types';

type PlacePointProps = StepProps & {
  /** The kind of the place, whose pin is shown. */
  locationType?: string;
  /** What else of the form follows another point: the address text, and its parts where the form keeps them. */
  readAddress: (point: ChosenPoint) => Partial<PlaceValues> & object;
};

/** Where the place lies: a small map that opens the one on which the point is chosen. */
export const PlacePoint = withMemo((props: PlacePointProps) => {
  const { form, step } = props;
  const { styles } = useStyles();
  const { latitude, longitude, allowEdit } = form.values;
  const data = useDataToRef(props);
  const [isReady, setIsReady] = useState(false);
  useEffect(() => lifecycle.nextFrame(() => setIsReady(true)), []);

  const [take] = useState(() => (point?: ChosenPoint) => {
    if (!LatLng.validate(point)) return;
    const { form: newest, readAddress } = data.current;
    // The user may have corrected the address of this very point.
    const isSame = LatLng.equal(point, newest.values);
    newest.setValues({
      latitude: point.latitude,
      longitude: point.longitude,
      allowEdit: true,
      ...(!isSame && readAddress(point)),
    });
  });
  const choose = () => {
    keyboard.dismiss();
    push(ROUTE_NAME.SELECT_LOCATION_ON_MAP, { location: form.values, onSubmit: take });
  };

  const mark = getFieldState('latitude', form);
  return (
    <View style={styles.step}>
      <Label text={getStepText(step, t('create.location.choose.location.on.map'))} require />
      <View style={styles.map}>
        {isReady ? (
          <MiniMap point={{ latitude, longitude }} locationType={props.locationType} />
        ) : (
          <Loading isLoading />
        )}
        <View style={[styles.cover, allowEdit && styles.below]}>
          <KivButton
            type={BUTTON_TYPE.OUTLINE_SMALL}
            textColor={allowEdit ? Colors.azureRadiance : Colors.white}
            style={allowEdit ? styles.adjust : styles.choose}
            onPress={choose}
          >
            {t(allowEdit ? 'create.location.adjust.position' : 'common.touch.here')}
          </KivButton>
        </View>
      </View>
      <View>
        <KivText style={styles.hint}>{t('create.location.choose.location.on.map.description')}</KivText>
        <MessageValidate {...mark} />
      </View>
    </View>
  );
});
