import {
	createContext,
	type PropsWithChildren,
	useContext,
	useLayoutEffect,
	useMemo,
	useState,
} from "react";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { recordErrorLog } from "@/utils/logging";
import { logFlowIf, profileFlow, startProfilingFlow } from "@/utils/profiling";
import { remoteConfig } from "./remoteConfig";

const FLOW = "INITIALIZE_REMOTE_CONFIG";

export function createRemoteConfigContext() {
	/** True once the values can be read, either fetched or from the last time. */
	const Context = createContext({ hasLoadedConfigs: false });
	Context.displayName = "RemoteConfigContext";

	const useRemoteConfig = () => useContext(Context);

	function RemoteConfigProvider({ children }: PropsWithChildren) {
		const [hasLoadedConfigs, setHasLoadedConfigs] = useState(false);
		const isDeviceOnline = useIsDeviceOnline();

		useLayoutEffect(() => {
			const load = async () => {
				startProfilingFlow(FLOW);
				try {
					await remoteConfig.initialize();
					profileFlow(FLOW, "fetched and activated");
				} catch (error) {
					recordErrorLog("Firebase Remote Config load error", { error, isDeviceOnline });
					profileFlow(FLOW, "errored out");
				}
				setHasLoadedConfigs(true);
				logFlowIf(true, FLOW);
			};
			load();
		}, [isDeviceOnline]);

		const value = useMemo(() => ({ hasLoadedConfigs }), [hasLoadedConfigs]);
		return <Context value={value}>{children}</Context>;
	}
	return { useRemoteConfig, RemoteConfigProvider };
}

export const { useRemoteConfig, RemoteConfigProvider } = createRemoteConfigContext();
