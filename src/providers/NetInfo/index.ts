export { NetInfoProvider, useIsDeviceOnline, useNetInfo } from "./NetInfoProvider";
export { useCameBackOnlineAfter, useRefetchOnConnection } from "./useCameBackOnlineAfter";
