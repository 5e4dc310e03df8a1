import { render } from '@testing-library/react-native';

import { WebPage } from './WebPage';

interface ViewProps {
  onShouldStartLoadWithRequest: (request: { url: string; isTopFrame?: boolean }) => boolean;
}
const mockView = jest.fn((_props: ViewProps) => null);
jest.mock('./nativeWebView', () => ({ NativeWebView: (props: ViewProps) => mockView(props) }));

it('takes what Android asks about for a page of its own, not for a frame', async () => {
  const mayLoad = jest.fn(({ isTopFrame }: { isTopFrame: boolean }) => !isTopFrame);
  await render(
    <WebPage
      source={{ uri: 'https://kavo.example' }}
      mayLoad={mayLoad}
      onMessage={() => {}}
      background="#000000"
      title="Kavo"
    />,
  );
  const ask = mockView.mock.calls[0]![0].onShouldStartLoadWithRequest;
  const url = 'tel:+212600000000';
  expect([ask({ url }), ask({ url, isTopFrame: true }), ask({ url, isTopFrame: false })]).toEqual([
    false,
    false,
    true,
  ]);
});
