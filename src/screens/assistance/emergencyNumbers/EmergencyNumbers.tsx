/*
 * Lists the emergency numbers as cards, each with an icon, a name and a green button that opens
 * the phone link for its number. The cards come from a fixed list, so there is nothing to load and
 * no empty state. Titles serve as keys because two services share the number 150.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '../../../core/i18n/translate';
import { pop, type ScreenProps } from '../../../core/navigation/navigate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import { openUrl } from '../../../platform/links';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icon/Icon';
import { TitledPage } from '../../../ui/pages/TitledPage';
import { emergencyNumbersList } from './emergencyNumbersList';

/** The public numbers for emergencies. */
export function EmergencyNumbers({ componentId }: ScreenProps) {
  // Added to the page's bottom padding so that the last card can scroll clear of the system's own
  // area.
  const { bottom } = useSafeAreaInsets();
  return (
    <TitledPage title="emergency_numbers_header_title" back={() => pop(componentId)}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.page, { paddingBottom: bottom + scale(20) }]}
      >
        {emergencyNumbersList.map((number) => (
          <EmergencyCard key={number.title} {...number} />
        ))}
      </ScrollView>
    </TitledPage>
  );
}

/**
 * The props take their type from an entry of the list, since each entry is spread into a card. The
 * button's label joins the name and the number, because the digits alone wouldn't tell a screen
 * reader's user who is being called.
 */
const EmergencyCard = ({ title, phone, icon }: (typeof emergencyNumbersList)[number]) => (
  <View style={styles.card}>
    <Icon name={icon} size={scale(26)} color={color.grey} />
    <Text style={styles.title}>{translate(title)}</Text>
    <Touchable
      onPress={() => void openUrl({ phone })}
      style={styles.number}
      accessibilityLabel={`${translate(title)} ${phone}`}
    >
      <Text style={styles.digits}>{phone}</Text>
      <Icon name="phone" size={scale(18)} color={color.white} />
    </Touchable>
  </View>
);

/**
 * The name fills the space between the icon and the button. The least width keeps buttons alike
 * for short numbers such as 190 and 5050, and a radius of half the least height rounds their ends.
 */
const styles = StyleSheet.create({
  page: { gap: scale(12), padding: scale(20) },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(14),
    padding: scale(14),
    borderWidth: 1,
    borderColor: color.alto,
    borderRadius: scale(13),
  },
  title: { flex: 1, ...text.entry },
  number: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scale(8),
    minWidth: scale(92),
    minHeight: scale(44),
    paddingHorizontal: scale(14),
    borderRadius: scale(22),
    backgroundColor: color.forestGreen,
  },
  digits: { ...font.bold, fontSize: scale(16), color: color.white },
});
