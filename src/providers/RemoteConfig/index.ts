export {
	createRemoteConfigContext,
	RemoteConfigProvider,
	useRemoteConfig,
} from "./RemoteConfigProvider";
export { remoteConfig } from "./remoteConfig";
