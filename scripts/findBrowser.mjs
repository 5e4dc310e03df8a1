/** How playwright starts the browser: on Linux it comes with our packages, elsewhere it is the installed Chrome. */
export async function findBrowser() {
  if (process.platform !== 'linux') return { channel: 'chrome' };
  const { default: packaged } = await import('@sparticuz/chromium');
  return {
    executablePath: await packaged.executablePath(),
    // Its own arguments also switch off protections of the web, which the journeys want to have.
    args: packaged.args.filter(
      (argument) => !/web-security|single-process|site-isolation/.test(argument),
    ),
  };
}
