import { act, renderHook } from "@testing-library/react-native";
import { useOnLogoutPress } from "./useOnLogoutPress";

const mockLogout = jest.fn(async () => undefined);
jest.mock("@/modules/Authentication/logout", () => ({ useLogout: () => mockLogout }));
jest.mock("@/features/BriskoPayments", () => ({
	useSessionRiskEventMutation: () => ({
		recordSessionRiskEvent: () => new Promise(() => undefined),
	}),
}));

test("a dead connection doesn't delay a logout", async () => {
	jest.useFakeTimers();
	const { result } = renderHook(useOnLogoutPress);
	void result.current();
	await act(() => jest.advanceTimersByTimeAsync(2000));
	expect(mockLogout).toHaveBeenCalledTimes(1);
	jest.useRealTimers();
});
