import { useCallback, useEffect, useRef } from 'react';
import { ScrollView, View } from 'react-native';

import { KivText } from '@/Components/KivText';
import { Sideways } from '@/Components/Sideways';
import { TouchableScale } from '@/Components/TouchableScale';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { CreatePlanActions, CreatePlanSelectors } from '@/State/CreatePlan';
import { Colors, Size, Styles, TEXT_TYPE } from '@/Themes';

const useStyles = getStylesHook({
  stop: { flexDirection: 'row', alignItems: 'center' },
  days: { alignItems: 'center' },
  /** Higher than what is seen of it. */
  touch: { minHeight: 44, justifyContent: 'center' },
  day: {
    paddingHorizontal: 14,
    paddingVertical: 6,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: Colors.gray,
  },
  selected: { _backgroundColor: Colors.azureRadiance, borderColor: Colors.azureRadiance },
  line: { width: 14, height: 1, _backgroundColor: Colors.gray },
  badge: {
    ...Styles.contentCenter,
    minWidth: 16,
    height: 16,
    paddingHorizontal: 3,
    borderRadius: 8,
    position: 'absolute',
    top: -6,
    right: -4,
    _backgroundColor: Colors.sunglow,
  },
});

/** What stays in sight before the chosen day. */
const BEFORE = Size.screenWidth / 3;

/** The days of the plan, with how many places each has. */
export const Timeline = withMemo(() => {
  const { styles, dynamicColors } = useStyles();
  const dispatch = useAppDispatch();
  const selectedDay = useAppSelector(CreatePlanSelectors.selectSelectedDay);
  const totalDay = useAppSelector(CreatePlanSelectors.selectTotalDay);
  const days = useAppSelector(CreatePlanSelectors.selectLocationAddedTempJson);
  const strip = useRef<ScrollView>(null);
  /** Where each day begins. */
  const starts = useRef<number[]>([]);
  const follow = useCallback(() => {
    const start = starts.current[selectedDay];
    if (start !== undefined) strip.current?.scrollTo({ x: Math.max(0, start - BEFORE) });
  }, [selectedDay]);
  useEffect(follow, [follow]);
  return (
    <Sideways>
      <ScrollView
        ref={strip}
        horizontal
        accessibilityRole="tablist"
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.days}
      >
        {Array.from({ length: totalDay }, (_, day) => {
          const isSelected = day === selectedDay;
          const count = days[day]?.length ?? 0;
          return (
            // oxlint-disable-next-line react/no-array-index-key -- a day is known by its number alone
            <View
              key={day}
              style={styles.stop}
              onLayout={({ nativeEvent }) => {
                starts.current[day] = nativeEvent.layout.x;
                if (isSelected) follow();
              }}
            >
              {day > 0 && <View style={styles.line} />}
              <TouchableScale
                hitSlop={0}
                accessibilityRole="tab"
                aria-selected={isSelected}
                style={styles.touch}
                onPress={() => !isSelected && dispatch(CreatePlanActions.setSelectedDay(day))}
              >
                <View style={[styles.day, isSelected && styles.selected]}>
                  <KivText type={TEXT_TYPE.BUTTON_2} color={isSelected ? '#FFFFFF' : dynamicColors.black}>
                    {t('common.day.num', { counter: day + 1 })}
                  </KivText>
                  {count > 0 && (
                    <View style={styles.badge}>
                      <KivText type={TEXT_TYPE.TAG} color="#000000">
                        {count}
                      </KivText>
                    </View>
                  )}
                </View>
              </TouchableScale>
            </View>
          );
        })}
      </ScrollView>
    </Sideways>
  );
});
