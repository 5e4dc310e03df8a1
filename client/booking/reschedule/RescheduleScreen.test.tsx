import { screen, userEvent } from '@testing-library/react-native';

import { api, service, setDemoUser } from '@/core/api/backend';
import { DEMO_IDS } from '@/core/demo/seed/demoAccounts';
import { ApiError } from '@/core/domain/errors';
import { toMs } from '@/core/domain/instants';
import { renderInApp } from '@/tests/support/renderInApp';

import { RescheduleScreen } from './RescheduleScreen';

const mockRouter = { dismissTo: jest.fn() };
jest.mock('expo-router', () => ({
  useRouter: () => mockRouter,
  useFocusEffect: jest.requireActual<typeof import('react')>('react').useEffect,
  Stack: { Screen: () => null },
}));

const { customer } = api;

beforeEach(() => {
  setDemoUser(DEMO_IDS.customer);
  jest.useFakeTimers();
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const user = () => userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
const chooseFirstTime = async () => {
  const [first] = await screen.findAllByRole('radio', { name: /^\d\d:\d\d$/ });
  if (first) await user().press(first);
};
const confirm = async () => user().press(screen.getByRole('button', { name: /^Déplacer au/ }));

it('moves a booking, after a time that was taken meanwhile, and then no more than allowed', async () => {
  const booking = (await customer.listBookings()).find(({ reference }) => reference === 'DEMO0009');
  if (!booking) throw new Error('The demo has no booking DEMO0009');
  const { id } = booking;
  const view = await renderInApp(<RescheduleScreen id={id} />);

  await chooseFirstTime();
  jest
    .spyOn(service.customer, 'rescheduleBooking')
    .mockRejectedValueOnce(new ApiError('SLOT_CONFLICT'));
  await confirm();
  await screen.findByText(/^Ce créneau est déjà occupé/);
  expect(screen.getByRole('button', { name: 'Sélectionnez une heure' })).toBeDisabled();
  expect(mockRouter.dismissTo).not.toHaveBeenCalled();

  await chooseFirstTime();
  const move = service.customer.rescheduleBooking;
  // Done, but the answer is lost.
  jest.spyOn(service.customer, 'rescheduleBooking').mockImplementationOnce(async (...request) => {
    await move(...request);
    throw new ApiError('NETWORK');
  });
  await confirm();
  const at = (await customer.getBooking(id))?.booking.scheduled_start;
  expect(toMs(at)).not.toBe(toMs(booking.scheduled_start));
  expect(mockRouter.dismissTo).toHaveBeenCalledWith({
    pathname: '/booking/[id]',
    params: { id, moved: 'done', at },
  });

  await view.unmount();
  jest.spyOn(customer, 'getBooking').mockResolvedValue({
    booking: { ...booking, customer_reschedule_count: 2 },
    history: [],
    review: null,
    professional: null,
    dispute: null,
  });
  await renderInApp(<RescheduleScreen id={id} />);
  await screen.findByText(/^Vous avez déjà déplacé ce rendez-vous 2 fois/);
});
