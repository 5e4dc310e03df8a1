// On a cold machine a screen's first drawing also compiles its modules, which takes seconds.
const PATIENCE_MS = 15_000;

// oxlint-disable-next-line jest/no-standalone-expect -- it knows the test file, and expects nothing.
if (expect.getState().testPath?.endsWith('.tsx')) {
  const { configure } =
    require('@testing-library/react-native') as typeof import('@testing-library/react-native');
  configure({ asyncUtilTimeout: PATIENCE_MS });
}
