/*
 * Lays out a family as headed groups of cards: the principal, the spouses, the children. The
 * presence of `select` decides the mode: with it the cards are radio buttons in a radiogroup and
 * the principal is included, without it they are plain cards of spouses and children. The groups
 * come ready sorted from the caller, which also keeps the choice.
 */
import { Fragment, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import type { TextKey } from '../../core/i18n/translate';
import { scale } from '../../core/theme/windowDimensions';
import { keyed } from '../keyed';
import { BenifitHeading } from './BenifitHeading';
import { LHBenifitCard } from './LHBenifitCard';
import type { BenifitRecord, ReorderedBenifits } from './reorderBenifits';

type Choice = {
  select: (benifit: BenifitRecord) => void;
  /**
   * Asked for each card at every render, since no choice is stored here.
   */
  isSelected: (benifit: BenifitRecord) => boolean;
  mainBenifit?: ReorderedBenifits['mainBenifit'];
  /** Stands over the member, also while he is not known. */
  mainTitle?: TextKey;
  /** The member's photo, a base64 JPEG. */
  avatar?: string | null;
  /** Hides the birth dates. */
  noDate?: boolean;
  /** Another choice, above all of them. */
  children?: ReactNode;
};

/**
 * `select?: undefined` in the second branch lets a test of `props.select` tell the two modes apart
 * for the compiler.
 */
type Props = Partial<Pick<ReorderedBenifits, 'conjoints' | 'childs'>> & {
  headingStyle?: StyleProp<TextStyle>;
} & (Choice | { select?: undefined });

/** A family, to choose one of it or, without `select`, to see who belongs to the member. */
export function BenifitGroups(props: Props) {
  const { conjoints = [], childs = [], headingStyle } = props;

  // On a read-only card `noDate` shows the birth date, so both modes show dates unless the caller
  // of a choice passes `noDate`.
  const cardOf = (benifit: BenifitRecord, photo?: string | null) =>
    props.select ? (
      <LHBenifitCard
        benifit={benifit}
        isTouchable
        noDate={props.noDate}
        isSeleted={props.isSelected(benifit)}
        select={() => props.select(benifit)}
        avatar={photo}
      />
    ) : (
      <LHBenifitCard benifit={benifit} noDate />
    );

  // An empty group leaves out its heading too. The comparison yields a boolean; a bare length of 0
  // would be rendered as a number.
  const group = (title: TextKey, benifits: BenifitRecord[]) =>
    benifits.length > 0 && (
      <View style={styles.group}>
        <BenifitHeading title={title} style={headingStyle} />
        {keyed(benifits, ({ beneficiaryNumber }) => beneficiaryNumber).map(([key, benifit]) => (
          <Fragment key={key}>{cardOf(benifit)}</Fragment>
        ))}
      </View>
    );

  // The principal's heading appears in every choice, but his card needs a record. The photo goes
  // to his card alone.
  return (
    <View role={props.select && 'radiogroup'}>
      {props.select && (
        <>
          {props.children}
          <BenifitHeading
            title={props.mainTitle ?? 'create_pec_benifits_Principal_type'}
            style={headingStyle}
          />
          {props.mainBenifit && cardOf(props.mainBenifit, props.avatar)}
        </>
      )}
      {group('create_pec_benifits_conjoint_type', conjoints)}
      {group('create_pec_benifits_childs_type', childs)}
    </View>
  );
}

const styles = StyleSheet.create({ group: { marginTop: scale(8) } });
