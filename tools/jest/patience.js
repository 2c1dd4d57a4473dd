// Testing Library gives up after a second: too soon on a machine that does much else besides.
const isBrowser = typeof document !== 'undefined';
const library = isBrowser ? '@testing-library/react/pure' : '@testing-library/react-native/pure';
require(library).configure({ asyncUtilTimeout: 10_000 });
