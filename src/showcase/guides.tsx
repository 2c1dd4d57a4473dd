/*
 * Shows tooltips and a guided tour on sample content. One `hint` value decides which of three
 * tooltips is visible, two wrapped around plain buttons and one built into a styled button, and
 * `hide` clears it for all of them. The tour is separate: its zones and its start button live in
 * `Tiles`, under the provider, and share no state with the tooltips.
 */
import { useState } from 'react';
import { Button, StyleSheet, Text, View } from 'react-native';
import { translate } from '../core/i18n/translate';
import { color } from '../core/theme/color';
import { scale } from '../core/theme/windowDimensions';
import { LHStyledButton } from '../ui/buttons/LHStyledButton';
import { LHTooltip } from '../ui/tooltip/LHTooltip';
import { LHTourGuideProvider } from '../ui/tour/LHTourGuideProvider';
import { LHTourGuideZone } from '../ui/tour/LHTourGuideZone';
import { useTourGuide } from '../ui/tour/useTourGuide';

type Hint = 'start' | 'end' | 'button' | null;

export default function Guides() {
  // Holding one name instead of three flags means that opening a tooltip closes the one before it.
  // Null shows none.
  const [hint, setHint] = useState<Hint>(null);
  const [presses, setPresses] = useState(0);
  const hide = () => setHint(null);
  return (
    <>
      <View style={styles.row}>
        <LHTooltip
          toolTipVisible={hint === 'start'}
          title="Certificat médical"
          description={translate('amc_dashboard_tooltip_info_decription')}
          hideToolTip={hide}
        >
          <Button title="Info" onPress={() => setHint('start')} />
        </LHTooltip>
        <LHTooltip
          toolTipVisible={hint === 'end'}
          description={translate('side_drawer_tooltip')}
          hideToolTip={hide}
          placement="bottom"
          showButton={false}
        >
          <Button title="Profil" onPress={() => setHint('end')} />
        </LHTooltip>
      </View>
      <Text>Appuis : {presses}</Text>
      <Button title="Aide du bouton" onPress={() => setHint('button')} />
      <LHStyledButton
        title="Joindre"
        titleColor={color.forestGreen}
        borderColor={color.forestGreen}
        borderType="dashed"
        height={scale(44)}
        onPress={() => setPresses((count) => count + 1)}
        toolTipVisible={hint === 'button'}
        description={translate('amc_dashboard_tooltip_info_decription')}
        hideToolTip={hide}
        accessibilityLabel="add"
      />
      <LHTourGuideProvider>
        <Tiles />
      </LHTourGuideProvider>
    </>
  );
}

/**
 * The order matters, because a zone's number is its position plus one: the first text gets zone 1
 * and the third zone 3. The search zone in `Tiles` is numbered 5 by hand, so adding two texts here
 * would make two zones share that number.
 */
const steps = [
  'amc_dashboard_tourguide_step_1',
  'amc_dashboard_tourguide_step_2',
  'amc_dashboard_tourguide_step_3',
] as const;

/**
 * Kept apart from `Guides` so that `useTourGuide` is called beneath the provider, which `Guides`
 * itself renders and so can't be under.
 */
function Tiles() {
  const [ends, setEnds] = useState(0);
  // The count is updated from its previous value, so the callback stays right even when it is kept
  // from an earlier render. Starting is held back by the disabled button until `canStart` is true,
  // and `start(1)` names the first tile's zone.
  const { canStart, start } = useTourGuide(() => setEnds((count) => count + 1));
  return (
    <>
      <Button title="Visite" disabled={!canStart} onPress={() => start(1)} />
      <Text>Fins : {ends}</Text>
      <View style={styles.tiles}>
        {steps.map((text, position) => (
          <LHTourGuideZone
            key={text}
            zone={position + 1}
            text={translate(text)}
            shape="circle"
            style={styles.tile}
          >
            <Text>Tuile {position + 1}</Text>
          </LHTourGuideZone>
        ))}
      </View>
      <LHTourGuideZone
        zone={5}
        text={translate('pharmacies_tourguide_step_5')}
        shape="rectangle"
        style={styles.search}
      >
        <Text>{translate('pharmacies_redisign_cites_search_bar_label')}</Text>
      </LHTourGuideZone>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingTop: 60 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 12 },
  tile: {
    width: scale(135),
    height: scale(135),
    padding: 12,
    borderWidth: 1,
    borderColor: color.lightSilver,
    borderRadius: 16,
  },
  search: { padding: 12, backgroundColor: color.wildSand },
});
