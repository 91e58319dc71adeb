import { useState } from 'react';

/** A sum to pay. It stays through any reload, until a payment of it has arrived. */
interface Sum {
  text: string;
  /** What the order had received when a payment of this sum began. */
  paidBefore?: number;
}

export function useSum(paid = 0, first?: Sum) {
  const [sum, setSum] = useState(first);
  const isSpent = sum?.paidBefore !== undefined && paid > sum.paidBefore;
  return {
    text: isSpent ? undefined : sum?.text,
    isSpent,
    change: (text: string) => setSum({ text }),
    /** A payment of it begins. */
    use: () => sum && setSum({ ...sum, paidBefore: paid }),
  };
}
