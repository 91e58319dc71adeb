/*
 * Asks the host for its user, keeps the answer in state and asks again on login, logout and two
 * refresh events. An answer counts as a user only when it parses and has an access token.
 */
import { phoneOS } from '@kelvra/platform';
import { useEffect, useRef, useState } from 'react';
import { FunNativeUtils, type UserInfo } from '@/services';
import { useEvent } from '@/services/bus/useEvent';
import { useMessage } from '@/services/bus/useMessage';

function readUser(json: string): Partial<UserInfo> | undefined {
  try {
    const user = JSON.parse(json);
    return user?.accessToken ? user : undefined;
  } catch {
    return undefined;
  }
}

/** The signed-in user as the host knows them, and a function that asks again. */
export function useHostUser() {
  const [user, setUser] = useState<Partial<UserInfo>>();
  const isMounted = useRef(true);
  // On Android each answer sends the next "false" query, so one stays waiting until unmount.
  const [read] = useState(
    () =>
      function query(flag: 'true' | 'false' = 'true') {
        FunNativeUtils.queryUserInfo(flag, (json) => {
          if (!isMounted.current) return;
          setUser(readUser(json));
          // Android responds to "false" when the user next changes.
          if (phoneOS() === 'android') query('false');
        });
      },
  );
  useEffect(() => {
    // Set again because an effect can rerun after its cleanup.
    isMounted.current = true;
    read();
    return () => {
      isMounted.current = false;
    };
  }, [read]);
  // Drops whatever arguments a caller passes, which `read` would take for its flag.
  const reread = () => read();
  useMessage('action_user_login', reread);
  useMessage('action_user_logout', reread);
  useEvent('refreshHomeRn', reread);
  useEvent('sendCurrentUserInfo', reread);
  return { user, reread };
}
