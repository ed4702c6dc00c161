import { act, render } from "@testing-library/react-native";
import { addDays, startOfToday } from "date-fns";
import { AppState } from "react-native";
import { type Session, SessionContext } from "@/providers/Session";
import { KEY_PREFIX, SESSION_STORAGE_KEY, storage } from "@/utils/storage";
import { isClockedIn, SessionStoreProvider, useIsClockedIn, useSelectedDate } from ".";

afterEach(() => {
	jest.useRealTimers();
	jest.restoreAllMocks();
	storage.multiRemove(storage.getAllKeys());
});

type Shown = {
	clock: ReturnType<typeof useIsClockedIn>;
	date: ReturnType<typeof useSelectedDate>;
	draws: number;
};

/** Renders two screens with the providers and a signed-in user. */
function show(userId: string) {
	const screens: Shown[] = [];
	const Screen = ({ at }: { at: number }) => {
		screens[at] = {
			clock: useIsClockedIn(),
			date: useSelectedDate(),
			draws: (screens[at]?.draws ?? 0) + 1,
		};
		return null;
	};
	const page = (id: string) => {
		const session = { accountId: "12", userId: id } as Session;
		storage.write(SESSION_STORAGE_KEY, session);
		return (
			<SessionContext value={{ session, writeSession: jest.fn(), clearSession: jest.fn() }}>
				<SessionStoreProvider>
					<Screen at={0} key={id} />
					<Screen at={1} key={`${id} too`} />
				</SessionStoreProvider>
			</SessionContext>
		);
	};
	const view = render(page(userId));
	return { screens, signIn: (id: string) => view.rerender(page(id)) };
}

test("a user who is clocked in stays so on every screen and after a restart, and the next user isn't", () => {
	const { screens, signIn } = show("34");
	expect(isClockedIn()).toBe(false);
	act(() => screens[0]?.clock[1](true));
	expect(screens.map(({ clock }) => clock[0])).toEqual([true, true]);
	expect(isClockedIn()).toBe(true);
	expect(storage.readBoolean(`${KEY_PREFIX}:12:34:TimeSheetClockedInState`)).toBe(true);

	const draws = screens[1]?.draws;
	act(() => screens[0]?.clock[1](true));
	expect(screens[1]?.draws).toBe(draws);

	signIn("35");
	expect(screens.map(({ clock }) => clock[0])).toEqual([false, false]);
	signIn("34");
	expect(screens.map(({ clock }) => clock[0])).toEqual([true, true]);
});

test("a user can clock in when the phone's store is full", () => {
	const { screens } = show("34");
	jest.spyOn(storage, "write").mockImplementation(() => {
		throw new Error("QuotaExceededError");
	});
	act(() => screens[0]?.clock[1](true));
	expect(screens.map(({ clock }) => clock[0])).toEqual([true, true]);
});

test("in the morning the screens show today, also if another day was chosen in the evening", () => {
	const listen = jest.spyOn(AppState, "addEventListener");
	const { screens } = show("34");
	const look = () => {
		for (const [event, listener] of listen.mock.calls) if (event === "change") listener("active");
	};
	const today = startOfToday();
	const tomorrow = addDays(today, 1);
	jest.useFakeTimers({ now: addDays(Date.now(), 1), doNotFake: ["setTimeout"] });
	act(look);
	expect(screens[0]?.date[0]).toEqual(tomorrow);

	act(() => screens[0]?.date[1](new Date(+today + 15 * 3_600_000)));
	expect(screens[1]?.date[0]).toEqual(today);
	jest.setSystemTime(addDays(Date.now(), 1));
	act(look);
	expect(screens[0]?.date[0]).toEqual(addDays(today, 2));
});
