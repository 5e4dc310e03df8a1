/*
 * Draws the panel of suggestions under the open search field. With no text it offers a first
 * choice of categories and services; with text it filters the lists the catalogue already holds,
 * without asking the backend for the term. Both forms share one panel and one way to divide rows,
 * and report a pick through the same two callbacks. Only the message that nothing was found
 * depends on the state of the catalogue's reads.
 */
import { Fragment, useMemo, type ReactNode } from 'react';
import { View } from 'react-native';

import { radius, spacing } from '@/core/domain/theme';
import type { Category, Service } from '@/core/domain/types';
import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles } from '@/shell/theme';
import { CatalogIcon, Chip, Divider, Icon, Query, T } from '@/shell/ui';

import { SEARCH_MIN_LENGTH } from './settledSearch';
import { SuggestionRow } from './SuggestionRow';
import { suggestCategories, suggestServices } from './suggestions';
import type { HomeCatalogue } from './useHomeCatalogue';

export interface SuggestionPanelProps {
  /** Without white space around it. */
  text: string;
  catalogue: HomeCatalogue;
  onCategory: (category: Category) => void;
  onService: (service: Service) => void;
}

/** Under the open search field; it never waits for the backend. */
export const SuggestionPanel = (props: SuggestionPanelProps) =>
  props.text === '' ? <FirstSuggestions {...props} /> : <Matches {...props} />;

/**
 * Calls the style hook itself, so that Matches, which needs no other style, does not have to.
 */
const Panel = ({ children }: { children: ReactNode }) => (
  <View style={useStyles().panel}>{children}</View>
);

/**
 * Upper limits for the panel before anything is typed; a shorter list is shown whole.
 */
const MAX_CHIPS = 8;
const MAX_FIRST_SERVICES = 4;

function FirstSuggestions({ catalogue, onCategory, onService }: SuggestionPanelProps) {
  const { t } = useI18n();
  const styles = useStyles();
  // Home mode suggests the popular services, and an empty list until they have loaded; the other
  // mode takes the first of the shown services. With an empty list the whole services block is
  // left out, its heading included.
  const services = (
    catalogue.mode === 'home' ? (catalogue.popular.data ?? []) : catalogue.shownServices
  ).slice(0, MAX_FIRST_SERVICES);
  return (
    <Panel>
      <T variant="caption" color="textMuted">
        {t('v4.suggestCategories')}
      </T>
      <View style={styles.chips}>
        {catalogue.shownCategories.slice(0, MAX_CHIPS).map((category) => (
          <Chip key={category.id} label={category.name} onPress={() => onCategory(category)} />
        ))}
      </View>
      {services.length > 0 && (
        <View style={styles.services}>
          <T variant="caption" color="textMuted">
            {t('v4.suggestServices')}
          </T>
          <Divided>
            {services.map((service) => {
              // The category can be missing from the map, so the icon name may be undefined and
              // the caption falls back to an empty string.
              const category = catalogue.categoryById.get(service.category_id);
              return (
                <SuggestionRow
                  key={service.id}
                  icon={<CatalogIcon name={category?.icon} size={18} />}
                  title={service.name}
                  caption={category?.name ?? ''}
                  onPress={() => onService(service)}
                />
              );
            })}
          </Divided>
        </View>
      )}
    </Panel>
  );
}

function Matches({ text, catalogue, onCategory, onService }: SuggestionPanelProps) {
  const { t } = useI18n();
  const { shownCategories, shownServices, categoryById } = catalogue;
  // Kept until the list or the text changes, so a redraw for another reason does not filter again.
  const categories = useMemo(
    () => suggestCategories(shownCategories, text),
    [shownCategories, text],
  );
  // The category map is passed along with the services and is thus a dependency too: a new map
  // filters again even for the same text.
  const services = useMemo(
    () => suggestServices(shownServices, categoryById, text),
    [shownServices, categoryById, text],
  );

  // Nothing matched in either list; a single match in one of them is enough to go on to the rows.
  if (categories.length + services.length === 0) {
    // Text below the minimum length draws no panel at all, rather than claiming that there is no
    // result after a letter or two.
    if (text.length < SEARCH_MIN_LENGTH) return null;
    // An empty match proves nothing while the lists are still loading. The two nested queries hold
    // the "no result" line back until both services and categories have data, and let a failed
    // read show as such.
    return (
      <Panel>
        <Query query={catalogue.services}>
          {() => (
            <Query query={catalogue.categories}>
              {() => <T color="textMuted">{t('home.noResult', { query: text })}</T>}
            </Query>
          )}
        </Query>
      </Panel>
    );
  }
  // Both kinds of row are spread into one flat array, categories first, so the dividers run
  // through them as through a single list. Two nested arrays would count as two children and get
  // one divider between them.
  return (
    <Panel>
      <Divided>
        {[
          ...categories.map((category) => (
            <SuggestionRow
              key={category.id}
              icon={<CatalogIcon name={category.icon} size={18} />}
              title={category.name}
              caption={t('v4.suggestCategory')}
              onPress={() => onCategory(category)}
            />
          )),
          ...services.map((service) => (
            <SuggestionRow
              key={service.id}
              icon={<Icon name="search-outline" size={16} color="textMuted" />}
              title={service.name}
              caption={categoryById.get(service.category_id)?.name ?? ''}
              onPress={() => onService(service)}
            />
          )),
        ]}
      </Divided>
    </Panel>
  );
}

/**
 * Puts a divider before each child but the first: 3 rows get 2 dividers, a single row none. It
 * maps over its children, so they must come as an array.
 */
const Divided = ({ children }: { children: ReactNode[] }) => (
  <View>
    {children.map((child, index) => (
      <Fragment key={index}>
        {index > 0 && <Divider />}
        {child}
      </Fragment>
    ))}
  </View>
);

/**
 * The panel's zIndex and elevation of 2 match those of the search field and the results, one above
 * the veil's 1.
 */
const useStyles = makeStyles((colors) => ({
  panel: {
    zIndex: 2,
    elevation: 2,
    // Closer to the field than the rest of the page.
    marginTop: -spacing.sm,
    padding: 12,
    gap: 8,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radius.lg,
    backgroundColor: colors.surface,
  },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  services: { marginTop: spacing.sm, gap: 8 },
}));
