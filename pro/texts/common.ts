import type { TextRows } from '@/core/i18n/textTables';

export const common = {
  save: { fr: 'Enregistrer', ar: 'حفظ', en: 'Save', es: 'Guardar' },
  cancel: { fr: 'Annuler', ar: 'إلغاء', en: 'Cancel', es: 'Cancelar' },
  edit: { fr: 'Modifier', ar: 'تعديل', en: 'Edit', es: 'Modificar' },
  retry: { fr: 'Réessayer', ar: 'أعد المحاولة', en: 'Try again', es: 'Reintentar' },
  saved: { fr: 'Enregistré.', ar: 'تم الحفظ.', en: 'Saved.', es: 'Guardado.' },
  loading: { fr: 'Chargement…', ar: 'جارٍ التحميل…', en: 'Loading…', es: 'Cargando…' },
  /** Of a team member: feminine in French, for “personne”. */
  active: { fr: 'Active', ar: 'نشط', en: 'Active', es: 'Activa' },
  inactive: { fr: 'Inactive', ar: 'غير نشط', en: 'Inactive', es: 'Inactiva' },
  close: { fr: 'Fermer', ar: 'إغلاق', en: 'Close', es: 'Cerrar' },
} satisfies TextRows;
