import {
	createContext,
	type PropsWithChildren,
	type RefObject,
	useContext,
	useEffect,
	useRef,
	useState,
} from "react";
import { type NetworkState, net } from "@/platform/net";
import { isOnline } from "@/utils/network";

const unknownState: NetworkState = {
	isConnected: null,
	isInternetReachable: null,
	type: "unknown",
	details: null,
};

const NetInfoContext = createContext(unknownState);
NetInfoContext.displayName = "NetInfoContext";

const OnlineContext = createContext(true);
OnlineContext.displayName = "OnlineContext";

/** The phone's last report, including those that cause no re-render. */
const LastReportContext = createContext<RefObject<NetworkState>>({ current: unknownState });
LastReportContext.displayName = "LastReportContext";

export function NetInfoProvider({ children }: PropsWithChildren) {
	const [state, setState] = useState(unknownState);
	const lastReport = useRef(unknownState);
	useEffect(
		() =>
			net.listen((report) => {
				lastReport.current = report;
				setState((current) => {
					const isSame = report.isConnected === current.isConnected && report.type === current.type;
					return isSame ? current : report;
				});
			}),
		[],
	);
	return (
		<LastReportContext value={lastReport}>
			<NetInfoContext value={state}>
				<OnlineContext value={isOnline(state)}>{children}</OnlineContext>
			</NetInfoContext>
		</LastReportContext>
	);
}

export const useIsDeviceOnline = () => useContext(OnlineContext);
export const useNetInfo = () => useContext(NetInfoContext);
export const useLastReport = () => useContext(LastReportContext);
