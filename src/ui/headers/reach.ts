const around = 12;

/** A finger needs more room than an icon. */
export const reach = { padding: around, margin: -around };
