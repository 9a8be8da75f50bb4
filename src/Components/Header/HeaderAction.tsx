import { KivButton, type KivButtonProps } from '@/Components/KivButton';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { KivStyleSheet } from '@/Themes';

const styles = KivStyleSheet.create({
  box: {
    minWidth: 44,
    minHeight: 44,
    paddingHorizontal: 0,
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  text: { fontSize: 16 },
});

type Props = Pick<KivButtonProps, 'disabled' | 'loading' | 'onPress'> & { children: string };

/** What a screen is there for, as a word at the end of its header: "Done", "Send". */
export const HeaderAction = (props: Props) => (
  <KivButton
    {...props}
    type={BUTTON_TYPE.ONLY_TEXT_SMALL}
    isOnlyIcon={props.loading}
    textStyle={styles.text}
    style={styles.box}
  />
);
