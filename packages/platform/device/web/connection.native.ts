import NetInfo from '@react-native-community/netinfo';

// By default an iPhone asks a server abroad every few seconds whether the internet is there.
NetInfo.configure({ reachabilityShouldRun: () => false });

/** Whether the phone has a network; one that doesn't know yet counts as connected. */
export const isConnected = async (): Promise<boolean> => (await NetInfo.fetch()).isConnected !== false;

/** Calls `listener` each time the phone has a network again, as long as the bundle runs. */
export function onReconnect(listener: () => void): void {
  let wasConnected = true;
  NetInfo.addEventListener((state) => {
    const isBack = !wasConnected && state.isConnected === true;
    wasConnected = state.isConnected !== false;
    if (isBack) listener();
  });
}
