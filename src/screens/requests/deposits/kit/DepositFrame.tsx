/*
 * Holds the step that shows and lays over it what may be needed at whatever step: the sheet that
 * confirms the beneficiary, the question about giving up, the survey, the loading indicator and
 * the request error. What shows is read from `deposit`; what happens after a confirmation or a
 * giving up is left to the caller's callbacks. The step comes first among the children, so that
 * the rest is drawn above it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PopUpIconNames } from '../../../../assets/popups/PopUpIconNames';
import { type TextKey, translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { scale } from '../../../../core/theme/windowDimensions';
import { LoadingIndicator } from '../../../../ui/basics/LoadingIndicator';
import { RequestError } from '../../../../ui/errors/RequestError';
import { Settling } from '../../../../ui/layer/Settling';
import { LSModal } from '../../../../ui/popups/LSModal';
import { BenifitSheet } from '../../kit/BenifitSheet';
import type { DepositKind } from './DepositKind';
import type { Deposit } from './useDeposit';

type Props = {
  deposit: Deposit;
  kind: DepositKind;
  /** Of the sheet that wants the chosen beneficiary confirmed. */
  confirmText?: TextKey;
  /**
   * Runs when the sheet's button is pressed. The frame doesn't move the journey itself, so the
   * caller has to do that here.
   */
  confirmSelectedBenifit: () => void;
  /** The member gives the deposit up. */
  giveUp: () => void;
  /** The step that shows, and what else may lie over it. */
  children: ReactNode;
};

/** What lies over the steps of both deposits. */
export function DepositFrame({ deposit, kind, children, ...props }: Props) {
  // `journey.step` is the key of `Settling`: going from "form" to "documents" discards the old
  // instance and mounts a new one, whose state starts afresh.
  const { journey } = deposit;
  return (
    <View style={styles.screen}>
      {children}
      <BenifitSheet
        ref={deposit.choice.sheet}
        height={kind.benifit.sheetHeight}
        selectedBenifit={journey.form.selectedBenifit}
        avatar={deposit.member.avatar}
        info={kind.benifit.info}
        button={props.confirmText ?? 'confirm'}
        onPressContinue={props.confirmSelectedBenifit}
        testID={`${kind.id}_selected_benifit_sheet`}
      />
      <LSModal
        showModal={deposit.isGivingUp}
        svgIcon
        svgIconName={PopUpIconNames.rereIconForCanceling}
        svgWidth={scale(30)}
        svgHeight={scale(30)}
        SvgColor={color.carnation}
        title={translate(kind.giveUp.title)}
        infoText={translate(kind.giveUp.text)}
        firstButton={translate('no')}
        firstButtonFunction={deposit.stay}
        firstButtonColor={color.grey}
        secondButton={translate(kind.giveUp.button)}
        secondButtonFunction={() => {
          // Sets `isGivingUp` back to false first, so that the question is closed whatever
          // `giveUp` does next.
          deposit.stay();
          props.giveUp();
        }}
        secondButtonColor={color.carnation}
        accessibilityLabel={kind.giveUp.id}
      />
      {deposit.survey}
      <LoadingIndicator isLoading={deposit.isSending} />
      <RequestError requests={deposit} testID={kind.id} />
      <Settling key={journey.step} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: color.white } });
