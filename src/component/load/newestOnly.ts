/** Returns whether the request is still current. */
type IsNewest = () => boolean;

export interface NewestOnly {
  /** Starts a new request; all earlier ones become stale. */
  begin(): IsNewest;
  /** Joins the newest request without making it stale, such as for a further page of its list. */
  follow(): IsNewest;
}

/** Drops stale responses: `const isNewest = requests.begin()` before a request, `if (!isNewest()) return` after it. */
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
