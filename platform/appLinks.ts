import { Linking } from 'react-native';

import type { AppLinks } from './types';

export const appLinks: AppLinks = {
  listen: (listener) => {
    Linking.getInitialURL().then(
      (link) => link && listener(link),
      () => {},
    );
    Linking.addEventListener('url', ({ url }) => listener(url));
  },
};
