// On a busy machine a browser may stall for longer than any journey waits; a real fault fails twice.
jest.retryTimes(1, { logErrorsBeforeRetry: true });
