/*
 * Fills the head of a journey for the steps that ask for something: back, an optional cross, an
 * optional drawing of the progress, and the two lines of the title. The name of the step picks
 * both its title in `kind.titles` and its number.
 */
import type { ComponentType, Ref } from 'react';
import { type HostInstance, View } from 'react-native';
import { translate } from '../../../../core/i18n/translate';
import { JourneyHead } from '../../../../ui/pages/JourneyHead';
import { JourneyTitle } from '../../../../ui/pages/JourneyTitle';
import type { DepositKind } from './DepositKind';

/**
 * The keys are also the type of `step`, which keeps "recap" and "success" out. For "form" the
 * spoken label gets 2 and 3; that 3 is written out below and has to follow if a step is added.
 */
const numbers = { benifit: 1, form: 2, documents: 3 } as const;

type Props = {
  step: keyof typeof numbers;
  titleRef: Ref<HostInstance>;
  kind: DepositKind;
  back: () => void;
  /** Without it there is no cross. */
  cancel?: () => void;
  /** Draws which of the three steps it is. */
  Progress?: ComponentType<{ step: number }>;
};

/** The green head of the steps that ask for something. */
export const DepositTitleBar = ({ step, titleRef, kind, Progress, ...props }: Props) => (
  <JourneyHead
    back={props.back}
    cancel={props.cancel}
    progress={
      Progress && (
        <View
          role="img"
          accessible
          accessibilityLabel={translate('sign-up-step', numbers[step], 3)}
        >
          <Progress step={numbers[step]} />
        </View>
      )
    }
    testIDs={{ back: `${kind.id}_pop_screen`, cancel: `${kind.id}_stepper_view_cancel` }}
  >
    <JourneyTitle
      ref={titleRef}
      line={translate(kind.line)}
      title={translate(kind.titles[step])}
      testIDs={{ line: `${kind.id}_title`, title: `${kind.id}_step_title` }}
    />
  </JourneyHead>
);
