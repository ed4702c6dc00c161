export type { NetworkState } from "@/platform/net";
export { NetInfoProvider, useIsDeviceOnline, useNetInfo } from "./NetInfoProvider";
export { useCameBackOnlineAfter, useRefetchOnConnection } from "./useCameBackOnlineAfter";
