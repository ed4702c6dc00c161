import { isSameDay, startOfDay } from "date-fns";
import { useCallback } from "react";
import { accountToday } from "@/utils/format";
import { getAccountTimeZone } from "@/utils/permissions";
import type { Store } from "./createStore";
import { makeUseStore } from "./makeUseStore";

interface SessionState {
	/** The start of the day that the schedule and the timesheet show. */
	selectedDate: Date;
	calendarIsShown: boolean;
	isClockedIn: boolean;
}

const KEY = "sessionStore";
const firstState = (): SessionState => ({
	selectedDate: accountToday(getAccountTimeZone()),
	calendarIsShown: false,
	isClockedIn: false,
});
const family = makeUseStore<SessionState>(KEY, firstState);

export const useSessionStore = family.useStore;
export const makeSessionStoreSelector = family.makeSelector;
export const useSetSessionStore = family.useSetStore;
export const useSessionStoreSubscription = family.useStoreSubscription;

/** At midnight, selects the new day, whichever one was selected. */
export function beginDay(store: Store, today: Date): void {
	family.initializeStore({ ...firstState(), selectedDate: today });
	const state = store.getState<SessionState | undefined>(KEY);
	if (state) store.setState(KEY)({ ...state, selectedDate: today });
}

const useSelectedDateOfStore = makeSessionStoreSelector(({ selectedDate }) => selectedDate);

export function useSelectedDate(): [Date, (date: Date) => void] {
	const [selectedDate, set] = useSelectedDateOfStore();
	const setSelectedDate = useCallback(
		(date: Date) =>
			set((state) =>
				isSameDay(date, state.selectedDate) ? state : { ...state, selectedDate: startOfDay(date) },
			),
		[set],
	);
	return [selectedDate, setSelectedDate];
}

export function useToggleCalendar(): (shown?: unknown) => void {
	const set = useSetSessionStore();
	return useCallback(
		(shown) =>
			set((state) => ({
				...state,
				calendarIsShown: typeof shown === "boolean" ? shown : !state.calendarIsShown,
			})),
		[set],
	);
}

const useCalendarIsShown = makeSessionStoreSelector(({ calendarIsShown }) => calendarIsShown);

export function useCalendarIsOpen(): [
	isOpen: boolean,
	set: (shown: boolean) => void,
	toggle: (shown?: unknown) => void,
] {
	const [isShown] = useCalendarIsShown();
	const toggle = useToggleCalendar();
	return [isShown, toggle, toggle];
}

const useIsClockedInOfStore = makeSessionStoreSelector(({ isClockedIn }) => isClockedIn);

export function useClockingStore(): [isClockedIn: boolean, set: (isClockedIn: boolean) => void] {
	const [isClockedIn, set] = useIsClockedInOfStore();
	const setIsClockedIn = useCallback(
		(next: boolean) =>
			set((state) => (state.isClockedIn === next ? state : { ...state, isClockedIn: next })),
		[set],
	);
	return [isClockedIn, setIsClockedIn];
}
