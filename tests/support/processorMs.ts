/**
 * How long the processor works on it, to tell a hang from a busy machine: waiting for other programs
 * doesn't count.
 */
export async function processorMs(work: () => unknown): Promise<number> {
  const before = process.cpuUsage();
  await work();
  const { user, system } = process.cpuUsage(before);
  return (user + system) / 1000;
}
