import { act, screen } from "@testing-library/react-native";
import { type NetworkState, net } from "@/platform/net";
import { NetInfoProvider } from "@/providers/NetInfo";
import { useInitializeScheduleStore } from "@/providers/ScheduleStore";
import { Text } from "@/tessaline";
import { showScreen } from "../../../../scripts/jest/showScreen";
import { useScheduleStatus } from "./useScheduleStatus";

const failedQuery = { error: new TypeError("Failed to fetch"), refetch: async () => undefined };
function Day() {
	useInitializeScheduleStore();
	const { error } = useScheduleStatus({ ...failedQuery, hasData: true });
	return <Text>{error ? "error" : "day"}</Text>;
}

test("above a cached day the offline banner suffices, but on a connection without responses the error shows", () => {
	let report: (isConnected: boolean) => void = () => undefined;
	jest.spyOn(net, "listen").mockImplementation((listener) => {
		report = (isConnected) => act(() => listener({ isConnected, type: "wifi" } as NetworkState));
		return () => undefined;
	});
	showScreen(() => (
		<NetInfoProvider>
			<Day />
		</NetInfoProvider>
	));
	expect(screen.getByText("error")).toBeTruthy();
	report(false);
	expect(screen.getByText("day")).toBeTruthy();
});
