import { useEffect } from "react";
import { useAuthorize } from "@/providers/Authorization";
import { generateLocalCacheKey, LocalCacheKeys } from "@/providers/LocalCache";
import {
	type ScheduleMember,
	type ScheduleState,
	SelectedScheduleView,
	useDefaultAssignee,
	useScheduleStoreSubscription,
	useSetScheduleStore,
} from "@/providers/ScheduleStore";
import { storage, storeOptional } from "@/utils/storage";
import { isRecord } from "@/utils/typeGuards";

type StoredOptions = Pick<
	ScheduleState,
	"selectedView" | "selectedAssignedUsers" | "wholeTeam" | "isWeekendHidden" | "showUnscheduled"
>;

const isText = (value: unknown): value is string =>
	typeof value === "string" && value.trim() !== "";

export const isSelectedView = (value: unknown): value is SelectedScheduleView =>
	Object.values<unknown>(SelectedScheduleView).includes(value);
export const isAssignedUser = (value: unknown): value is ScheduleMember =>
	isRecord(value) && isText(value.id) && isRecord(value.name) && isText(value.name.full);
export const isAssignedUsers = (value: unknown): value is ScheduleMember[] =>
	Array.isArray(value) && value.length > 0 && value.every(isAssignedUser);

const getStorageKey = (userId: string) =>
	generateLocalCacheKey(LocalCacheKeys.SCHEDULE, { userId });

/** The valid ones of the stored options; each is checked by itself. */
function readStoredOptions(userId: string, canManageSchedule: boolean): Partial<StoredOptions> {
	const stored: Partial<Record<keyof StoredOptions, unknown>> =
		storage.readObject(getStorageKey(userId)) ?? {};
	const { selectedView, selectedAssignedUsers, wholeTeam, isWeekendHidden, showUnscheduled } =
		stored;
	const options: Partial<StoredOptions> = {};
	if (isSelectedView(selectedView)) options.selectedView = selectedView;
	// Users who may not manage the schedule see their own.
	if (canManageSchedule && isAssignedUsers(selectedAssignedUsers))
		options.selectedAssignedUsers = selectedAssignedUsers;
	if (Array.isArray(wholeTeam) && wholeTeam.every(isText)) options.wholeTeam = wholeTeam;
	if (typeof isWeekendHidden === "boolean") options.isWeekendHidden = isWeekendHidden;
	if (typeof showUnscheduled === "boolean") options.showUnscheduled = showUnscheduled;
	return options;
}

/** Shows the schedule as this user left it. */
export function useScheduleViewStorage(): void {
	const [member] = useDefaultAssignee();
	const setState = useSetScheduleStore();
	const { getState } = useScheduleStoreSubscription();
	const { can } = useAuthorize();
	const canManageSchedule = can("manageSchedule");
	useEffect(() => {
		const options = readStoredOptions(member.id, canManageSchedule);
		setState({ ...getState(), selectedAssignedUsers: [member], ...options });
	}, [member, canManageSchedule, setState, getState]);
}

/** Stores each later change of the options on the phone. */
export function useSyncScheduleViewWithStorage(): void {
	const { subscribe, getState } = useScheduleStoreSubscription();
	const [, userId = ""] = useDefaultAssignee();
	useEffect(() => {
		const storeOptions = () => {
			const { selectedView, selectedAssignedUsers, wholeTeam, isWeekendHidden, showUnscheduled } =
				getState();
			const options: StoredOptions = {
				selectedView,
				selectedAssignedUsers,
				wholeTeam,
				isWeekendHidden,
				showUnscheduled,
			};
			storeOptional(getStorageKey(userId), { ...options });
		};
		return subscribe(storeOptions);
	}, [subscribe, getState, userId]);
}
