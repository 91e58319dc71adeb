import NetInfo from '@react-native-community/netinfo';

/** Whether the phone has a network; one that doesn't know yet counts as connected. */
export const isConnected = async (): Promise<boolean> => (await NetInfo.fetch()).isConnected !== false;
