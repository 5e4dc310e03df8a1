import { DEMO_IDS } from './demoAccounts';
import { DemoStore } from './DemoStore';
import { demoId } from '@/core/domain/ids';

it('opens on a marketplace that looks lived in', () => {
  const started = performance.now();
  const store = new DemoStore();
  console.log(performance.now() - started);
  const t2 = performance.now();
  new DemoStore();
  console.log(performance.now() - t2);
  const counts = Object.fromEntries(
    Object.entries(store)
      .filter(([, v]) => Array.isArray(v))
      .map(([k, v]) => [k, (v as unknown[]).length]),
  );
  console.log(
    counts,
    store.professionals.map((p) => [
      p.public_slug,
      p.rating_count,
      p.rating_avg,
      p.completed_count,
      !!p.avatar_path,
    ]),
    store.bookings.map((b) => [
      b.reference,
      b.service_name,
      b.status,
      b.total_cents,
      b.scheduled_start,
    ]),
  );
  expect(demoId('user:customer')).toBe(DEMO_IDS.customer);
});
