/** Waits for what no page shows. */
export const eventually = async (isTrue: () => Promise<boolean>) => {
  for (let tries = 0; tries < 50; tries++) {
    if (await isTrue()) return;
    await new Promise((resolve) => setTimeout(resolve, 200));
  }
  throw new Error('It never came true');
};
