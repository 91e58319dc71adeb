const props = { dataSet: { reach: 'finger' } };

/** Props that make a small `Pressable` take the presses around it; see web/phoneLook.ts. */
export const useFingerReach = (): object => props;
