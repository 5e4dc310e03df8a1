/*
 * Lets an administrator read and change the settings, read the audit log and export tables. Both
 * the change of a setting and an export leave an entry in that same log, under the id that adminId
 * returned. What may be written is decided by mayReplace, and what may leave in an export by the
 * column lists in EXPORT_COLUMNS.
 */
import type { AdminMoneyApi } from '@/core/api/contract';
import type { ExportEntity, SettingValue } from '@/core/api/records';
import { EXPORT_COLUMNS } from '@/core/api/exportColumns';
import type { DemoStore } from '../DemoStore';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';
import { clone, iso } from '../store/rows';

type SettingsApi = Pick<
  AdminMoneyApi,
  'listSettings' | 'updateSetting' | 'listAuditLogs' | 'exportRows'
>;

const MAX_NUMBER = 720;

/** The rules of the house and the trace of what its staff did. For administrators only. */
export function demoAdminSettings({ store, adminId }: DemoFrame): SettingsApi {
  return {
    listSettings: async () => {
      adminId();
      return clone(store.settings);
    },

    updateSetting: async (key, value) => {
      const actorId = adminId();
      const setting = store.settings.find((row) => row.key === key) ?? fail('UNKNOWN_SETTING');
      if (!mayReplace(setting.value, value)) fail('INVALID_SETTING_VALUE');
      // The entry must be made before the assignment below, or before and after would show the
      // same value.
      store.audit(actorId, 'update_app_settings', 'app_settings', key, {
        before: setting.value,
        after: value,
      });
      setting.value = value;
      setting.updated_at = iso();
    },

    listAuditLogs: async (limit = 200, action) => {
      adminId();
      const entries = store.auditLogs.filter((row) => !action || row.action === action);
      // The limit counts entries that match the action, since the filter runs first.
      return clone(entries.slice(0, limit));
    },

    exportRows: async (entity) => {
      const actorId = adminId();
      // Only own keys count: a name such as toString, which each object inherits, fails with
      // VALIDATION.
      const columns = Object.hasOwn(EXPORT_COLUMNS, entity)
        ? EXPORT_COLUMNS[entity]
        : fail('VALIDATION');
      const rows = tableOf(store, entity).map((row) => {
        const values = row as Record<string, unknown>;
        return Object.fromEntries(columns.map((name) => [name, values[name]]));
      });
      store.audit(actorId, 'csv_export', entity, null, { rows: rows.length });
      return rows;
    },
  };
}

/**
 * A setting keeps its type for good. Numbers must be whole and from 0 to 720: 720 passes, while
 * 721, -1 and 1.5 are refused.
 */
const mayReplace = (before: SettingValue, after: SettingValue): boolean =>
  typeof after === typeof before &&
  (typeof after !== 'number' || (Number.isInteger(after) && after >= 0 && after <= MAX_NUMBER));

const tableOf = (store: DemoStore, entity: ExportEntity): readonly object[] =>
  entity === 'customers' ? store.profiles.filter((row) => row.role === 'customer') : store[entity];
