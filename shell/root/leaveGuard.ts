type LeaveGuard = (leave: () => void) => void;

let leaveGuard: LeaveGuard | null = null;

/**
 * For a screen of the professionals' space with something unsaved. The guard is given the way out,
 * and takes it when and if the user agrees. Set it back to null once all is saved.
 */
export const setLeaveGuard = (guard: LeaveGuard | null): void => {
  leaveGuard = guard;
};

export function guardedLeave(leave: () => void): void {
  if (leaveGuard) leaveGuard(leave);
  else leave();
}
