import {
	createContext,
	type PropsWithChildren,
	useContext,
	useLayoutEffect,
	useState,
} from "react";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { recordErrorLog } from "@/utils/logging";
import { logFlowIf, profileFlow, startProfilingFlow } from "@/utils/profiling";
import { remoteConfig } from "./remoteConfig";

const PROFILING_FLOW = "INITIALIZE_REMOTE_CONFIG";

export function createRemoteConfigContext() {
	/** True once the values can be read, either fetched or from the last time. A new object after each loading. */
	const Context = createContext({ hasLoadedConfigs: false });
	Context.displayName = "RemoteConfigContext";

	const useRemoteConfig = () => useContext(Context);

	function RemoteConfigProvider({ children }: PropsWithChildren) {
		const [state, setState] = useState({ hasLoadedConfigs: false });
		const isDeviceOnline = useIsDeviceOnline();

		useLayoutEffect(() => {
			const loadConfig = async () => {
				startProfilingFlow(PROFILING_FLOW);
				try {
					await remoteConfig.initialize();
					profileFlow(PROFILING_FLOW, "fetched and activated");
				} catch (error) {
					recordErrorLog("Firebase Remote Config load error", { error, isDeviceOnline });
					profileFlow(PROFILING_FLOW, "errored out");
				}
				setState({ hasLoadedConfigs: true });
				void logFlowIf(true, PROFILING_FLOW);
			};
			void loadConfig();
		}, [isDeviceOnline]);

		return <Context value={state}>{children}</Context>;
	}
	return { useRemoteConfig, RemoteConfigProvider };
}

export const { useRemoteConfig, RemoteConfigProvider } = createRemoteConfigContext();
