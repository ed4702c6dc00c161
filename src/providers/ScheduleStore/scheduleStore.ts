import { useMemo } from "react";
import { makeUseStore } from "@/providers/SessionStore";
import { useEncodedUserId, useUserContext } from "@/providers/User";

export enum SelectedScheduleView {
	Day = "Day",
	List = "List",
	Week = "Week",
	Map = "Map",
	ThreeDay = "ThreeDay",
}
export enum MiniWeekType {
	Base = "Base",
	ThreeDay = "ThreeDay",
	Week = "Week",
}
export enum ScheduleViewType {
	Day = "Day",
	Team = "Team",
	Week = "Week",
}
export enum WeekDay {
	Sunday,
	Monday,
	Tuesday,
	Wednesday,
	Thursday,
	Friday,
	/** Keep this spelling: others know it by this name. */
	Satuday,
}

/** A team member whose work the schedule shows. */
export interface ScheduleMember {
	id: string;
	name: { full: string };
}

interface ItemIds {
	scheduled: Set<string>;
	/** Items of that day without a time. */
	anytime: Set<string>;
}

/** The items of the shown day, by id and by team member. */
interface ScheduledItems {
	allScheduledItems: Map<string, unknown>;
	perAssignedUser: Map<string, ItemIds & { user: ScheduleMember }>;
	eventIds: ItemIds;
}

export interface ScheduleState extends ScheduledItems {
	/** Never empty. Views for one person show the first. */
	selectedAssignedUsers: ScheduleMember[];
	/** The team's ids when everybody was selected. As long as all of them are, new members are selected too. */
	wholeTeam?: string[];
	selectedView: SelectedScheduleView;
	isWeekendHidden: boolean;
	/** Whether the map shows unscheduled items. */
	showUnscheduled: boolean;
}

const storeHooks = makeUseStore<ScheduleState>("schedule");

export const useScheduleStore = storeHooks.useStore;
export const useScheduleStoreSafe = storeHooks.useStoreSafe;
export const useSetScheduleStore = storeHooks.useSetStore;
export const makeScheduleStoreSelector = storeHooks.makeSelector;
export const useScheduleStoreSubscription = storeHooks.useStoreSubscription;
export const initializeScheduleStore = storeHooks.initializeStore;

const noItems = (): ItemIds => ({ scheduled: new Set(), anytime: new Set() });

export const getScheduledItemsInitialState = (members: ScheduleMember[]): ScheduledItems => ({
	allScheduledItems: new Map(),
	perAssignedUser: new Map(members.map((user) => [user.id, { user, ...noItems() }])),
	eventIds: noItems(),
});

export const getScheduleStoreInitialState = (members: ScheduleMember[]): ScheduleState => ({
	selectedAssignedUsers: members,
	selectedView: SelectedScheduleView.Day,
	isWeekendHidden: false,
	showUnscheduled: true,
	...getScheduledItemsInitialState(members),
});

/** The signed-in user, whose work the schedule shows by default. */
export function useDefaultAssignee(): [member: ScheduleMember, encodedUserId: string | undefined] {
	const id = useEncodedUserId();
	const { name } = useUserContext().user;
	const member = useMemo(() => ({ id: id ?? "", name: { full: name || "Anonymous" } }), [id, name]);
	return [member, id];
}

/** Must be called by components that may read the schedule's state first. */
export function useInitializeScheduleStore(): void {
	const [member] = useDefaultAssignee();
	const initialState = useMemo(() => getScheduleStoreInitialState([member]), [member]);
	initializeScheduleStore(initialState);
}
