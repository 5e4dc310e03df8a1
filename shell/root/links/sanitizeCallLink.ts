import { UUID } from '@/core/domain/ids';

function decoded(text: string): string {
  const spaced = text.replace(/\+/g, ' ');
  try {
    return decodeURIComponent(spaced);
  } catch {
    return spaced;
  }
}

function readPair(piece: string) {
  const [name = '', ...value] = piece.split('=');
  return { piece, name: decoded(name), value: decoded(value.join('=')) };
}

/**
 * Anyone can send a link. One that opens the call screen may answer a call that is named in it, but
 * never start one or switch the camera on. Other links come back as they are.
 */
export function sanitizeCallLink(link: string): string {
  const [beforeFragment = ''] = link.split('#', 1);
  const queryAt = beforeFragment.indexOf('?');
  const address = queryAt < 0 ? beforeFragment : beforeFragment.slice(0, queryAt);
  const query = queryAt < 0 ? '' : beforeFragment.slice(queryAt + 1);

  const path = address.replace(/^[a-z][a-z0-9+.-]*:/i, '').replace(/^\/+/, '');
  if (path !== 'call' && !path.startsWith('call/')) return link;
  const id = path.slice('call/'.length);
  if (!UUID.test(id)) return '/(tabs)';

  const pairs = query.split('&').filter(Boolean).map(readPair);
  const calls = pairs.filter(({ name }) => name === 'call');
  const namesCall = calls.length === 1 && UUID.test(calls[0]?.value ?? '');
  const answer = pairs.find(({ name, value }) => name === 'answer' && value === '1');

  const kept = pairs.filter((pair) => {
    if (pair.name === 'go' || pair.name === 'video') return false;
    if (pair.name === 'call') return namesCall;
    if (pair.name === 'answer') return namesCall && pair === answer;
    return true;
  });
  const keptQuery = kept.map(({ piece }) => piece).join('&');
  return keptQuery ? `/call/${id}?${keptQuery}` : `/call/${id}`;
}
