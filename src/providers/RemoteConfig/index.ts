export { RemoteConfigProvider, useRemoteConfig } from "./RemoteConfigProvider";
