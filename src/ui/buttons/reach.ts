/** A finger needs more room than what it presses: this takes touches around it, and no place. */
export const reachOf = (around: number) => ({ padding: around, margin: -around });

/** Around an icon. */
export const reach = reachOf(12);
