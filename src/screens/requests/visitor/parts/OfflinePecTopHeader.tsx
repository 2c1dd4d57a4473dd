/*
 * Heads the numbered steps with a title, a progress bar and the ways out. `step` picks a row of
 * `stepTable`, which feeds both the title and `Progress`. While the recap has a step open for
 * editing, the back arrow and the progress are left out, since the visitor is then changing one
 * step and not walking through them.
 */
import type { Ref } from 'react';
import { type HostInstance, StyleSheet, Text, View } from 'react-native';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import { JourneyHead } from '../../../../ui/pages/JourneyHead';
import { JourneyTitle } from '../../../../ui/pages/JourneyTitle';

/** Of each numbered step: its title, and how far its two bars reach. */
const stepTable = {
  identity: {
    number: 1,
    title: 'pec_offline_info_page_first_step_subtitle',
    reached: 51.2,
    ahead: 60,
  },
  service: {
    number: 2,
    title: 'pec_offline_info_page_second_step_subtitle',
    reached: 102.4,
    ahead: 120,
  },
  documents: {
    number: 3,
    title: 'pec_offline_page_third_step_subtitle',
    reached: 205,
    ahead: 0,
  },
} as const;

type Props = {
  /**
   * The phone step has no row in the table, so the compiler refuses it here.
   */
  step: keyof typeof stepTable;
  titleRef: Ref<HostInstance>;
  /** There is only the cross then. */
  isUpdating: boolean;
  backToPreviousStep: () => void;
  cancel: () => void;
};

/** The green head of the three numbered steps. */
export function OfflinePecTopHeader({ step, titleRef, isUpdating, ...props }: Props) {
  return (
    <JourneyHead
      back={isUpdating ? undefined : props.backToPreviousStep}
      cancel={props.cancel}
      progress={!isUpdating && <Progress {...stepTable[step]} />}
      testIDs={{ back: 'pec_offline_arrow_left', cancel: 'pec_offline_close_info' }}
    >
      <JourneyTitle
        ref={titleRef}
        line={translate('pec_offline_info_page_first_step_title')}
        title={translate(stepTable[step].title)}
        letters="smallCapitals"
        testIDs={{ line: 'pec_offline_info_page_first_step_title' }}
      />
    </JourneyHead>
  );
}

/**
 * Both lengths are in design units, measured from the start of a track of 207, and are scaled only
 * when drawn.
 */
type ProgressProps = { number: number; reached: number; ahead: number };

/**
 * The longer bar is drawn first and the reached one over it, so only the difference shows: at step
 * 1, 60 less 51.2 leaves 8.8 of peach. At step 3 `ahead` is 0 and no peach is seen. A screen
 * reader meets the whole as one image, labelled with the number and a total of 3; that total is
 * written here and does not follow the table.
 */
const Progress = ({ number, reached, ahead }: ProgressProps) => (
  <View
    style={styles.progress}
    role="img"
    accessible
    accessibilityLabel={translate('sign-up-step', number, 3)}
  >
    <View style={styles.track}>
      <View style={[styles.bar, styles.ahead, { width: scale(ahead) }]} />
      <View style={[styles.bar, styles.reached, { width: scale(reached) }]} />
    </View>
    <Text style={styles.count} testID="pec_offline_info_step_number">
      {translate('pec_offline_info_step_number', number)}
    </Text>
  </View>
);

/**
 * Shared by the track and its bars, so that half of it rounds the ends of both alike.
 */
const thickness = Math.round(scale(8));

/**
 * `start` rather than `left` lets the bars grow from the right in a right-to-left layout. The
 * track hides what overflows, which keeps them inside its rounded ends.
 */
const styles = StyleSheet.create({
  progress: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  track: {
    width: scale(207),
    height: thickness,
    borderRadius: thickness / 2,
    backgroundColor: color.white,
    overflow: 'hidden',
  },
  bar: { position: 'absolute', top: 0, bottom: 0, start: 0, borderRadius: thickness / 2 },
  ahead: { backgroundColor: color.peach },
  reached: { backgroundColor: color.buttercup },
  count: { ...font.semiBold, fontSize: scale(15), color: color.white },
});
