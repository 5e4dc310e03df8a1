import { router } from 'expo-router';
import { useEffect, useState } from 'react';

import { forgetInvitation, inviteCode, keepInvitation, keptInvitation } from './invitation';

export interface Invitation {
  /** As far as it is written. */
  code: string;
  type: (text: string) => void;
  /** It has done its work, or never will. */
  forget: () => void;
}

/** The code of the link that opened the screen, else the one kept from before the sign-in. */
export function useInvitation(fromLink = ''): Invitation {
  const [code, setCode] = useState(() => inviteCode(fromLink));
  const [link, setLink] = useState(fromLink);
  if (link !== fromLink) {
    setLink(fromLink);
    if (fromLink) setCode(inviteCode(fromLink));
  }

  useEffect(() => {
    if (fromLink) {
      void keepInvitation(inviteCode(fromLink));
      return;
    }
    let isLeft = false;
    void keptInvitation().then((kept) => {
      if (!isLeft) setCode((typed) => typed || kept);
    });
    return () => {
      isLeft = true;
    };
  }, [fromLink]);

  const forget = () => {
    void forgetInvitation();
    // A page that is loaded again would keep it anew.
    if (fromLink) router.setParams({ code: undefined });
  };
  return {
    code,
    type: (text) => {
      const typed = inviteCode(text);
      setCode(typed);
      // Who empties the field wants nothing more of it.
      if (!typed) forget();
    },
    forget,
  };
}
