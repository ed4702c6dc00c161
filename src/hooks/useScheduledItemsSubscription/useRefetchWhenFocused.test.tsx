import { NavigationContext } from "@react-navigation/native";
import { renderHook } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { useRefetchWhenFocused } from "./useRefetchWhenFocused";

it("a hidden screen fetches missed changes once, when it is focused or after five minutes", () => {
	jest.useFakeTimers();
	let isFocused = true;
	let focus = () => undefined as unknown;
	const navigation = {
		isFocused: () => isFocused,
		addListener: (_: string, listener: () => void) => {
			focus = listener;
			return () => undefined;
		},
	};
	const wrapper = ({ children }: PropsWithChildren) => (
		<NavigationContext value={navigation as never}>{children}</NavigationContext>
	);
	let isMissed = false;
	const fetched: string[] = [];
	const scheduleRefetch = {
		refetch: () => fetched.push("at once"),
		noteMissedChanges: () => {
			isMissed = true;
		},
		refetchMissedChanges: () => {
			if (isMissed) fetched.push("later");
			isMissed = false;
		},
	};
	const { result } = renderHook(() => useRefetchWhenFocused(scheduleRefetch, false), { wrapper });
	const change = () => result.current();

	change();
	expect(fetched.splice(0)).toEqual(["at once"]);

	isFocused = false;
	for (let changes = 0; changes < 10; changes++) change();
	jest.advanceTimersByTime(60_000);
	expect(fetched).toEqual([]);
	isFocused = true;
	focus();
	jest.advanceTimersByTime(1000);
	expect(fetched.splice(0)).toEqual(["later"]);

	isFocused = false;
	change();
	jest.advanceTimersByTime(4 * 60_000);
	change();
	jest.advanceTimersByTime(60_000);
	expect(fetched).toEqual(["later"]);
	focus();
	jest.advanceTimersByTime(10 * 60_000);
	expect(fetched).toEqual(["later"]);
	jest.useRealTimers();
});
