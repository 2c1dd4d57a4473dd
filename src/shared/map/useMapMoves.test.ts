/*
 * Drives the hook with a map that reports each move back at once, then checks where the map was
 * sent, what became `home` and whether it counts as moved. Towns are looked up asynchronously: a
 * test that has to act before the answer keeps the promise and awaits it last.
 */
import { act, renderHook } from '@testing-library/react';
import { disturb } from '../../../tools/jest/standIn';
import type { Region } from '../../platform/map/types';
import { useMapMoves } from './useMapMoves';

const rabat = { latitude: 34.0209, longitude: -6.8416 };
const clinic = { latitude: '33.5', longitude: '-7.6' };

/** A map that is where it is sent, once it stands. */
function openMap() {
  const { result } = renderHook(useMapMoves);
  const shown: Region[] = [];
  const stand = () =>
    act(() => {
      result.current.map.stand({
        animateToRegion(region) {
          shown.push(region);
          result.current.map.onMove(region);
        },
      });
    });
  return { moves: () => result.current, shown, stand };
}

test('a move that was asked for before the map stands is made then', () => {
  const { moves, shown, stand } = openMap();
  act(() => moves().showAround(rabat));
  // Empty coordinates must not replace the move that is waiting, so Rabat is still where the map
  // goes once it stands.
  act(() => moves().moveTo({ latitude: '', longitude: '' }, 1));
  stand();
  expect(shown).toEqual([{ ...rabat, latitudeDelta: 0.1, longitudeDelta: 0.1 }]);
});

test('the recentre button leads home and knows that it has', () => {
  const { moves, shown, stand } = openMap();
  stand();
  act(() => moves().showAround(rabat));
  act(() => moves().moveTo(clinic, 0.01));
  expect([moves().home, moves().regionChanged]).toEqual([rabat, true]);
  act(() => moves().setRegion());
  expect(shown.at(-1)).toMatchObject(rabat);
  expect(moves().regionChanged).toBe(false);
  // Centred means within a twentieth of what shows, here 0.005 degrees. Latitude 33 is about one
  // degree off, so this is a move away from home.
  act(() =>
    moves().map.onMove({ ...rabat, latitude: 33, latitudeDelta: 0.1, longitudeDelta: 0.1 }),
  );
  expect(moves().regionChanged).toBe(true);
});

describe('a city', () => {
  test('is shown, and becomes home where it is to', async () => {
    const { moves, shown, stand } = openMap();
    stand();
    await act(() => moves().showCity('Rabat', false));
    expect([shown.length, moves().home]).toEqual([1, null]);
    await act(() => moves().showCity('Rabat', true));
    expect([shown.length, moves().home]).toEqual([2, rabat]);
  });

  test('changes nothing when it is not found or another place was asked for', async () => {
    const { moves, shown, stand } = openMap();
    stand();
    await act(() => moves().showCity('Atlantide', true));
    disturb({ path: 'address=Agadir', status: 500 });
    await act(() => moves().showCity('Agadir', true));
    // Both late answers are dropped, because `showAround` and `forgetCity` each replace the mark
    // that `showCity` compares after its wait. The single move counted below is the one of
    // `showAround`.
    await act(async () => {
      const late = moves().showCity('Tanger', true);
      moves().showAround(rabat);
      await late;
    });
    await act(async () => {
      const late = moves().showCity('Fès', true);
      moves().forgetCity();
      await late;
    });
    expect([shown.length, moves().home]).toEqual([1, rabat]);
  });

  test('leaves a pin in sight that was pressed meanwhile', async () => {
    const { moves, shown, stand } = openMap();
    stand();
    // `moveTo` renews the mark of the last move but not that of the last place. So Rabat still
    // becomes `home`, while the only move is the one to the clinic.
    await act(async () => {
      const late = moves().showCity('Rabat', true);
      moves().moveTo(clinic, 0.01);
      await late;
    });
    expect([shown.length, moves().home]).toEqual([1, rabat]);
  });
});
