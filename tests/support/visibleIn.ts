import type { Page } from 'playwright-core';

type Name = string | RegExp;

/** What a person finds on the screen in front; those below it stay in the page. */
export const visibleIn = (page: Page) => {
  const byRole = (role: Parameters<Page['getByRole']>[0]) => (name: Name) =>
    page.getByRole(role, { name, exact: typeof name === 'string' }).filter({ visible: true });
  return {
    button: byRole('button'),
    tab: byRole('tab'),
    radio: byRole('radio'),
    field: byRole('textbox'),
    heading: byRole('heading'),
    text: (text: Name) =>
      page.getByText(text, { exact: typeof text === 'string' }).filter({ visible: true }),
  };
};
