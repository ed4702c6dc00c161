export { createStore } from "./createStore";
export { isClockedIn, readClockState, readKnownClockInAt, useIsClockedIn } from "./isClockedIn";
export { makeUseStore, StoreContext } from "./makeUseStore";
export { SessionStoreProvider } from "./SessionStoreProvider";
export {
	makeSessionStoreSelector,
	useCalendarIsOpen,
	useClockingStore,
	useSelectedDate,
	useSessionStore,
	useSessionStoreSubscription,
	useSetSessionStore,
	useToggleCalendar,
} from "./sessionStore";
