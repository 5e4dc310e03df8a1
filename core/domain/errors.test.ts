import { ApiError, toApiError } from './errors';

it.each([
  [{ message: 'SLOT_UNAVAILABLE' }, 'SLOT_UNAVAILABLE'],
  [{ message: 'auth_required' }, 'UNKNOWN'],
  [{ message: 'Raised SLOT_UNAVAILABLE' }, 'UNKNOWN'],
  [{ message: 'SELF_BOOKING' }, 'SELF_BOOKING_FORBIDDEN'],
  [{ message: 'anything', code: '42501' }, 'FORBIDDEN_FIELD'],
  [{ message: 'new row violates Row-Level Security policy' }, 'FORBIDDEN_FIELD'],
  [{ message: 'conflicting key "bookings_no_overlap"' }, 'SLOT_CONFLICT'],
  [{ status: 429 }, 'RATE_LIMITED'],
  [{ message: 'Invalid login credentials' }, 'INVALID_CREDENTIALS'],
  [{ message: 'User already registered' }, 'EMAIL_TAKEN'],
  [{ message: 'Token has expired or is invalid' }, 'OTP_EXPIRED'],
  [{ message: 'Invalid token' }, 'OTP_INVALID'],
  // An ended session, not a wrong code.
  [{ message: 'Invalid Refresh Token: Refresh Token Not Found' }, 'AUTH_REQUIRED'],
  [{ message: 'invalid JWT: token is expired' }, 'AUTH_REQUIRED'],
  [{ message: 'Password should be different from the old password' }, 'SAME_PASSWORD'],
  [{ message: 'Password should be at least 8 characters' }, 'WEAK_PASSWORD'],
  [{ message: 'Network request failed' }, 'NETWORK'],
  [{ message: 'invalid input syntax for type uuid: "42"', code: '22P02' }, 'NOT_FOUND'],
  [undefined, 'UNKNOWN'],
  ['SLOT_UNAVAILABLE', 'UNKNOWN'],
])('%o is %s', (failure, code) => {
  expect(toApiError(failure)).toMatchObject({ name: 'ApiError', code, message: code });
});

it('keeps the detail of a known code and an error that is already ours', () => {
  const error = toApiError({ message: ' PROMO_INVALID: no such code', details: 'DEMO10' });
  expect([error.code, error.detail]).toEqual(['PROMO_INVALID', 'DEMO10']);
  expect(toApiError(error)).toBe(error);
  expect(new ApiError('WAIT')).not.toHaveProperty('detail');
});
