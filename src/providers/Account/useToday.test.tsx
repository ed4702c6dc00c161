import { act, renderHook } from "@testing-library/react-native";
import { type PropsWithChildren, useContext } from "react";
import { toOutgoingDate } from "@/utils/format";
import { AccountContext, useToday } from ".";

afterEach(() => jest.useRealTimers());

test("a new day begins at each midnight while the app stays open", () => {
	jest.useFakeTimers({ now: new Date(2026, 4, 14, 23, 59, 30) });
	const { result } = renderHook(useToday);
	expect(result.current).toEqual(new Date(2026, 4, 14));
	act(() => jest.advanceTimersByTime(31_000));
	expect(result.current).toEqual(new Date(2026, 4, 15));
	act(() => jest.advanceTimersByTime(24 * 3_600_000));
	expect(result.current).toEqual(new Date(2026, 4, 16));
});

test.each(["Pacific/Kiritimati", "Pacific/Pago_Pago"])(
	"the day is the account's, also on a phone far from %s",
	(name) => {
		const Account = ({ children }: PropsWithChildren) => {
			const state = useContext(AccountContext);
			const account = { ...state.account, timezone: { name, offset: "" } };
			return <AccountContext value={{ ...state, account }}>{children}</AccountContext>;
		};
		const beforeMidnight = toOutgoingDate(name)(new Date(2026, 4, 14, 23, 59, 30));
		jest.useFakeTimers({ now: beforeMidnight });
		const { result } = renderHook(useToday, { wrapper: Account });
		expect(result.current).toEqual(new Date(2026, 4, 14));
		act(() => jest.advanceTimersByTime(31_000));
		expect(result.current).toEqual(new Date(2026, 4, 15));
	},
);
