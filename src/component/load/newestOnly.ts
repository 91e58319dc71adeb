/** Answers whether the request still matters. */
type IsNewest = () => boolean;

export interface NewestOnly {
  /** A new request: what was asked before comes too late from now on. */
  begin(): IsNewest;
  /** One more request of the newest round, such as a further page of its list. */
  follow(): IsNewest;
}

/** Keeps late answers out: `const isNewest = requests.begin()` before a request, `if (!isNewest()) return` behind it. */
export function newestOnly(): NewestOnly {
  let newest = 0;
  const follow = () => {
    const own = newest;
    return () => own === newest;
  };
  return {
    follow,
    begin() {
      newest += 1;
      return follow();
    },
  };
}
