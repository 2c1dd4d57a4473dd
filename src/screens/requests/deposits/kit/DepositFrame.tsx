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
import type { DepositWords } from './DepositWords';
import type { Deposit } from './useDeposit';

type Props = {
  deposit: Deposit;
  words: DepositWords;
  /** Of the sheet that wants the chosen beneficiary confirmed. */
  confirmText?: TextKey;
  confirmSelectedBenifit: () => void;
  /** The member gives the deposit up. */
  giveUp: () => void;
  /** The step that shows, and what else may lie over it. */
  children: ReactNode;
};

/** What lies over the steps of both deposits. */
export function DepositFrame({ deposit, words, children, ...props }: Props) {
  const { journey } = deposit;
  return (
    <View style={styles.screen}>
      {children}
      <BenifitSheet
        ref={deposit.choice.sheet}
        height={words.benifit.sheetHeight}
        selectedBenifit={journey.form.selectedBenifit}
        avatar={deposit.member.avatar}
        info={words.benifit.info}
        button={props.confirmText ?? 'confirm'}
        onPressContinue={props.confirmSelectedBenifit}
        accessibilityLabel={`${words.id}_selected_benifit_sheet`}
      />
      <LSModal
        showModal={deposit.isGivingUp}
        svgIcon
        svgIconName={PopUpIconNames.rereIconForCanceling}
        svgWidth={scale(30)}
        svgHeight={scale(30)}
        SvgColor={color.carnation}
        title={translate(words.giveUp.title)}
        infoText={translate(words.giveUp.text)}
        firstButton={translate('no')}
        firstButtonFunction={deposit.stay}
        firstButtonColor={color.grey}
        secondButton={translate(words.giveUp.button)}
        secondButtonFunction={() => {
          deposit.stay();
          props.giveUp();
        }}
        secondButtonColor={color.carnation}
        accessibilityLabel={words.giveUp.id}
      />
      {deposit.survey}
      <LoadingIndicator isLoading={deposit.isSending} />
      <RequestError requests={deposit} accessibilityLabel={words.id} />
      <Settling key={journey.step} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: color.white } });
