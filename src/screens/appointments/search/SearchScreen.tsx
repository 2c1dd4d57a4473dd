/*
 * Shows the two criteria over a picture, with a search button fixed above the lower edge. After a
 * search without results, a message takes the picture's place while the criteria stay, so the
 * member can change them and try again. No state is held here: the choices and the outcome come
 * from the parent, and the criteria props are passed through to Criteria untouched.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DoctorSearchPicture } from '../../../assets/appointments/DoctorSearchPicture';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale, windowDimensions } from '../../../core/theme/windowDimensions';
import { NoResult } from '../../../ui/basics/NoResult';
import { MainButton } from '../kit/MainButton';
import { Criteria, type CriteriaProps } from './Criteria';

type Props = CriteriaProps & {
  /** The last search found nobody. */
  doctorsListIsEmpty: boolean;
  /**
   * Handed to the button only when both choices are made; until then its onPress is undefined, so
   * a press can't start a search with a null.
   */
  search: () => void;
};

/** Where a search begins. */
export function SearchScreen({ doctorsListIsEmpty, search, ...criteria }: Props) {
  const { bottom } = useSafeAreaInsets();
  // Null means not chosen yet. A position counts as a place just as a city's name does, so "around
  // me" with a speciality is enough.
  const isReady = criteria.selectedSpeciality !== null && criteria.place !== null;
  // The picture takes the full window width and one and a half times that as its height: 360 wide
  // gives 540 high. It may run past the screen, hence the scroll view.
  return (
    <View style={styles.page}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Text style={styles.invitation}>{translate('medical_appointment_screen_title')}</Text>
        <View style={styles.block}>
          <Criteria {...criteria} />
          {doctorsListIsEmpty ? (
            <NoResult text={translate('medical_appointment_search_no_result')} />
          ) : (
            <DoctorSearchPicture
              width={windowDimensions.width}
              height={windowDimensions.width * 1.5}
            />
          )}
        </View>
      </ScrollView>
      <View style={[styles.foot, { bottom: bottom + scale(16) }]}>
        <MainButton
          title="medical_appointment_search_button"
          isReady={isReady}
          onPress={isReady ? search : undefined}
        />
      </View>
    </View>
  );
}

/**
 * Both flexGrow values are needed for the white block to reach the bottom when the content is
 * shorter than the screen. The foot lies over the scrolling content across the full width;
 * box-none lets touches beside the button through to it.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  invitation: {
    paddingVertical: scale(16),
    paddingHorizontal: scale(24),
    textAlign: 'center',
    ...font.semiBold,
    fontSize: scale(16),
    lineHeight: scale(22),
    color: color.greyishBrown,
  },
  content: { flexGrow: 1 },
  block: { flexGrow: 1, paddingTop: scale(16), backgroundColor: color.white },
  foot: {
    position: 'absolute',
    start: 0,
    end: 0,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
});
