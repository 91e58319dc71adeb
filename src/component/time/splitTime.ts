interface TimeParts {
  days: number;
  hours: number;
  minutes: number;
  seconds: number;
}

/** A span of seconds in whole units; a negative one counts as none. */
export function splitTime(totalSeconds: number): TimeParts {
  const total = Math.max(0, Math.floor(totalSeconds) || 0);
  return {
    days: Math.floor(total / 86_400),
    hours: Math.floor(total / 3600) % 24,
    minutes: Math.floor(total / 60) % 60,
    seconds: total % 60,
  };
}

export const twoDigits = (part?: number | null): string => String(part ?? 0).padStart(2, '0');
