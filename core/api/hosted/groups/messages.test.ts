import { openHosted, type Hosted } from '../openHosted.fixture';

let hosted: Hosted;
beforeAll(async () => {
  hosted = await openHosted();
  await hosted.signIn();
});
beforeEach(() => hosted.forget());
afterAll(() => hosted.close());

const message = { id: 'm' };

it('refuses a text with contact details, even when the server kept it', async () => {
  hosted.answer('POST rpc/send_booking', { body: { message, blocked: 'PHONE' } });
  const sending = hosted.api.messages.send('b', 'call me', 'k');
  await expect(sending).rejects.toMatchObject({ code: 'CONTACT_BLOCKED', detail: 'PHONE' });
  hosted.answer('POST rpc/send_booking', { body: { message } });
  expect(await hosted.api.messages.send('b', 'hello')).toEqual(message);
});

it('sends a photo as its own bytes', async () => {
  hosted.answer('POST chat-photo', { body: { message } });
  const view = new Uint8Array([9, 1, 2, 9]).subarray(1, 3);
  expect(await hosted.api.messages.sendPhoto('b', view, 'k')).toEqual(message);
  expect(hosted.sent()[0]).toMatchObject({
    headers: { 'x-booking-id': 'b', 'x-client-id': 'k', 'content-type': 'image/jpeg' },
    body: Buffer.from([1, 2]),
  });
});

it.each([
  [{ status: 400, body: { error: 'CHAT_CLOSED' } }, 'CHAT_CLOSED'],
  [{ status: 502, body: 'gateway' }, 'UPLOAD_FAILED'],
  [{ status: 0 }, 'NETWORK'],
  [{ body: {} }, 'UPLOAD_FAILED'],
])('a photo answered with %j fails with %s', async (reply, code) => {
  hosted.answer('POST chat-photo', reply);
  await expect(hosted.api.messages.sendPhoto('b', new Uint8Array([1]), 'k')).rejects.toThrow(code);
});

describe('a video', () => {
  const clientId = '92d9db50-37ca-4473-894b-41ca8d0eb4f5';
  const send = () => hosted.api.messages.sendVideo('b', new Uint8Array([1]), 'mov', 900, clientId);
  const allow = (body: unknown) => hosted.answer('POST rpc/chat_video_allowed', { body });
  beforeEach(() => hosted.answer('POST chat-video', { body: { message } }));

  it('goes into storage, then into the chat', async () => {
    allow({ incoming: 'in/' });
    // A first try that got as far as the file.
    hosted.answer('POST chat-videos/', {
      status: 409,
      body: { message: 'The resource already exists' },
    });
    expect(await send()).toEqual(message);
    const [, file, call] = hosted.sent();
    expect(file).toMatchObject({
      line: `POST chat-videos/in/${clientId}.mov`,
      headers: { 'content-type': 'video/quicktime' },
    });
    expect(call?.body).toEqual({
      bookingId: 'b',
      clientId,
      incoming: `in/${clientId}.mov`,
      durationMs: 900,
    });
  });

  it('that was already sent is not sent again', async () => {
    allow({ existing: message });
    expect([await send(), hosted.sent().length]).toEqual([message, 1]);
  });

  it('says why it cannot be sent', async () => {
    hosted.answer('POST rpc/chat_video', { status: 400, body: { message: 'VIDEO_LIMIT' } });
    await expect(send()).rejects.toThrow('VIDEO_LIMIT');
    allow({});
    await expect(send()).rejects.toThrow('UPLOAD_FAILED');
    allow({ incoming: 'in/' });
    hosted.answer('POST chat-videos/', { status: 413, body: { message: 'Payload too large' } });
    await expect(send()).rejects.toThrow('VIDEO_TOO_LARGE');
  });
});

it('does not guess what it cannot learn', async () => {
  const { messages } = hosted.api;
  hosted.answer('POST rpc/', { body: 'yes' });
  expect([await messages.peerCallReachable('b'), await messages.peerSeen('b')]).toEqual([
    null,
    'yes',
  ]);
  hosted.answer('POST rpc/', { status: 500, body: { message: 'down' } });
  const known = [messages.touch(), messages.myCallReady(), messages.blockStatus('b')];
  expect(await Promise.all(known)).toEqual([undefined, null, 'none']);
});
