const ANSWER_MS = 1500;

export interface LeaveRequest {
  /** Leaves when the page agrees, or doesn't answer. */
  ask: (leave: () => void, askPage: () => void) => void;
  /** The page is asking its user, who may take their time. */
  wait: () => void;
  answer: (mayLeave: boolean) => void;
  forget: () => void;
}

/** Before a page is left, it may have something unsaved. */
export function createLeaveRequest(): LeaveRequest {
  let pending: (() => void) | null = null;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const answer = (mayLeave: boolean) => {
    clearTimeout(timer);
    const leave = pending;
    pending = null;
    if (mayLeave) leave?.();
  };
  return {
    ask: (leave, askPage) => {
      clearTimeout(timer);
      pending = leave;
      timer = setTimeout(() => answer(true), ANSWER_MS);
      askPage();
    },
    wait: () => clearTimeout(timer),
    answer,
    forget: () => answer(false),
  };
}
