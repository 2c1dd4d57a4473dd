/*
 * Draws the icons of a duty side by side, with a thin line between two neighbours. The icon names
 * serve as keys, so a duty must not name the same icon twice.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { color } from '../../../core/theme/color';
import { Divider } from '../../../ui/basics/Divider';
import { Icon } from '../../../ui/icon/Icon';
import type { Duty } from './duties';

/** A sun, a moon, or both. */
export const DutyIcon = ({ duty, size }: { duty: Duty; size: number }) => (
  <View style={styles.row}>
    {duty.icons.map((name, position) => (
      <Fragment key={name}>
        {position > 0 && <Divider width={1} height={size} color={color.silver} />}
        <Icon
          name={name}
          size={size}
          color={name === 'weather-sunny' ? color.pizazz : color.catalinaBlue}
        />
      </Fragment>
    ))}
  </View>
);

/**
 * The gap also falls on both sides of the line.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 2 } });
