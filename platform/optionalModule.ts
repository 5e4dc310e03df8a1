/** A package whose native part this build may lack, without which the app must still start. */
export function optionalModule<Module>(load: () => Module): Module | null {
  try {
    return load();
  } catch {
    return null;
  }
}
