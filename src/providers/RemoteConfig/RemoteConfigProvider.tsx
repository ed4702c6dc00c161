import { createContext, type PropsWithChildren, useContext } from "react";

const RemoteConfigContext = createContext({ hasLoadedConfigs: false });
RemoteConfigContext.displayName = "RemoteConfigContext";

export const useRemoteConfig = () => useContext(RemoteConfigContext);

export function RemoteConfigProvider({ children }: PropsWithChildren) {
	return children;
}
