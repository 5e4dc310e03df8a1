import { categories } from './categories';
import type { Catalog } from './types';
import { zones } from './zones';

// Everyone shares this one object: a stray write must fail at once, not change every reader's data.
function deepFreeze<T>(value: T): T {
  if (typeof value === 'object' && value !== null) {
    Object.values(value).forEach(deepFreeze);
    Object.freeze(value);
  }
  return value;
}

export const ReferenceCatalog: Catalog = deepFreeze({
  _note:
    'Les prix de référence sont des moyennes relevées sur le terrain (coiffure et onglerie : d’après une grille de prix). Chaque professionnel fixe son prix entre 80 % et 150 % de la moyenne, qui reste affichée comme repère. Les visites techniques coûtent 130 DH, prix fixe. La plomberie, l’électricité et les petits travaux de jardin sont « à partir de » : c’est un prix de départ, et tout travail en plus est proposé sur place, avec son propre prix, en complément. Les prestations que les relevés ne couvrent pas gardent des fourchettes hypothétiques.',
  zones,
  categories,
});
