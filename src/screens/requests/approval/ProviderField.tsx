/*
 * Shows the chosen kind of provider in a pressable field and lets the member change it in a sheet.
 * The field and the sheet are tied by one ref: a press opens the sheet, and a selection closes it.
 * The parent keeps the choice as a code, while the sheet works with labels, so codes are turned
 * into labels on the way in and labels back into codes on the way out.
 */
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import type { FormPEC } from '../../../core/server/records/pec';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import type { BottomSheetHandle } from '../../../ui/bottomSheet/BottomSheet';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icon/Icon';
import { InputTypes } from '../../../ui/inputs/InputTypes';
import { spokenName } from '../../../ui/inputs/parts/spokenName';
import { SanteInput } from '../../../ui/inputs/SanteInput';
import { spokenText } from '../../../ui/styledText/runs';
import { StyledText } from '../../../ui/styledText/StyledText';

type Props = {
  items: FormPEC['prestataires'];
  /** The code of the chosen one. */
  value: string | null;
  /**
   * Receives the code, not the label that was pressed.
   */
  onChange: (code: string) => void;
};

/** The kind of provider: it looks like the fields around it, and opens a sheet. */
export function ProviderField({ items, value, onChange }: Props) {
  const sheet = useRef<BottomSheetHandle>(null);
  // Undefined while `value` is null or matches no item; the field then stays blank and no entry of
  // the sheet is marked.
  const chosen = items.find(({ codeTypePrestataire }) => codeTypePrestataire === value);
  const title = translate('create_pec_service_type');
  return (
    <View>
      <StyledText text={title} tagStyles={tags} style={styles.title} />
      <Touchable
        onPress={() => sheet.current?.open()}
        style={styles.field}
        accessibilityLabel={spokenName(spokenText(title), chosen?.typePrestataire)}
        testID="create_pec_service_dropdown_button"
      >
        <Text style={styles.value} numberOfLines={1}>
          {chosen?.typePrestataire}
        </Text>
        <Icon name="chevron-down" size={scale(24)} color={color.grey} />
      </Touchable>
      <SanteInput
        type={InputTypes.dropdown}
        selectRef={sheet}
        selectTitle={translate('create_pec_choose_type')}
        items={items.map((item) => ({ label: item.typePrestataire, value: item === chosen }))}
        select={(label) => {
          // The sheet reports just the label. If two items shared one, the first would win,
          // whichever was pressed.
          const pressed = items.find(({ typePrestataire }) => typePrestataire === label);
          // An unknown label leaves the old choice in place, but the sheet still closes.
          if (pressed) onChange(pressed.codeTypePrestataire);
          sheet.current?.close();
        }}
        accessibilityLabel="create_pec_form_choose_type"
      />
    </View>
  );
}

/**
 * Colours the parts of the translated title that are tagged `star`.
 */
const tags = { star: { color: color.red } };

const styles = StyleSheet.create({
  title: { marginBottom: scale(8), ...font.regular, fontSize: scale(14), color: color.emperor },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(8),
    height: scale(50),
    paddingHorizontal: scale(16),
    borderRadius: scale(25),
    backgroundColor: color.wildSand,
  },
  value: { flex: 1, ...font.semiBold, fontSize: scale(15), color: color.grey },
});
