import { act, renderHook } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { HomeProvider, useHomeContext, useHomeRefetch } from ".";

const metrics = {
	frame: { x: 0, y: 0, width: 390, height: 844 },
	insets: { top: 0, left: 0, right: 0, bottom: 0 },
};
const wrapper = ({ children }: PropsWithChildren) => (
	<SafeAreaProvider initialMetrics={metrics}>
		<HomeProvider
			isCoreActionComplete
			completeCoreAction={jest.fn()}
			offer="none"
			setNextOffer={jest.fn()}
		>
			{children}
		</HomeProvider>
	</SafeAreaProvider>
);
const resolveAfter = (ms: number, outcome: () => unknown = () => undefined) =>
	jest.fn(() => new Promise((resolve) => setTimeout(resolve, ms)).then(outcome));
const advanceTime = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("a refresh lasts until the slowest card has its answer, even when another one fails", async () => {
	const refetchQuickCard = resolveAfter(200, () => {
		throw new Error("refused");
	});
	const refetchSlowCard = resolveAfter(3000);
	const refetchAfterPullOnly = resolveAfter(50);
	const { result } = renderHook(
		() => {
			useHomeRefetch(refetchQuickCard);
			useHomeRefetch(refetchSlowCard);
			useHomeRefetch(refetchAfterPullOnly, { onlyManual: true });
			return useHomeContext();
		},
		{ wrapper },
	);
	act(() => result.current.triggerRefresh("auto"));
	await advanceTime(1500);
	act(() => result.current.triggerRefresh("manual"));
	await advanceTime(1550);
	expect(result.current.refreshType).toBe("auto");
	await advanceTime(100);
	expect(result.current.isRefreshing).toBe(false);
	expect(
		[refetchQuickCard, refetchSlowCard, refetchAfterPullOnly].map((card) => card.mock.calls.length),
	).toEqual([1, 1, 0]);
	act(() => result.current.triggerRefresh("manual"));
	expect(refetchAfterPullOnly).toHaveBeenCalledTimes(1);
});

test("a refresh without any card ends by itself", async () => {
	const { result } = renderHook(useHomeContext, { wrapper });
	act(() => result.current.triggerRefresh("auto"));
	await advanceTime(900);
	expect(result.current.isRefreshing).toBe(true);
	await advanceTime(200);
	expect(result.current.isRefreshing).toBe(false);
});
