/**
 * Names the contract types, with the complementary ones also usable alone.
 */
export const complementaryTypes = ['AMC CNOPS', 'AMC AMO', 'AMC CNSS', 'AMC'];

/**
 * The spread copies the four complementary names when the module loads, which makes seven in all.
 * A name added to the literal above therefore appears here too.
 */
export const contractTypes = ['PDH', '1VU RORUZO', 'VER IZUV', ...complementaryTypes];
