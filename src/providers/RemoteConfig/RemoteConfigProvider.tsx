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

const FLOW = "INITIALIZE_REMOTE_CONFIG";

export function createRemoteConfigContext() {
	/** True once the values can be read, either fetched or from the last time. A new object after each loading. */
	const Context = createContext({ hasLoadedConfigs: false });
	Context.displayName = "RemoteConfigContext";

	const useRemoteConfig = () => useContext(Context);

	function RemoteConfigProvider({ children }: PropsWithChildren) {
		const [value, setValue] = useState({ hasLoadedConfigs: false });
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
				setValue({ hasLoadedConfigs: true });
				void logFlowIf(true, FLOW);
			};
			void load();
		}, [isDeviceOnline]);

		return <Context value={value}>{children}</Context>;
	}
	return { useRemoteConfig, RemoteConfigProvider };
}

export const { useRemoteConfig, RemoteConfigProvider } = createRemoteConfigContext();
