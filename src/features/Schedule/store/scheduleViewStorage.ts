import { useQuery } from "@apollo/client/react";
import { useEffect } from "react";
import { USERS_QUERY } from "@/components/EditAssignedTeam";
import { useAuthorize } from "@/providers/Authorization";
import { generateLocalCacheKey, LocalCacheKeys } from "@/providers/LocalCache";
import {
	type ScheduleMember,
	type ScheduleState,
	SelectedScheduleView,
	useDefaultAssignee,
	useScheduleStoreSubscription,
	useSelectedAssignedUsers,
	useSetScheduleStore,
} from "@/providers/ScheduleStore";
import { remember, storage } from "@/utils/storage";
import { isRecord } from "@/utils/typeGuards";

type Choices = Pick<
	ScheduleState,
	"selectedView" | "selectedAssignedUsers" | "isWeekendHidden" | "showUnscheduled"
>;

const isText = (value: unknown): value is string =>
	typeof value === "string" && value.trim() !== "";

export const isSelectedView = (value: unknown): value is SelectedScheduleView =>
	Object.values<unknown>(SelectedScheduleView).includes(value);
export const isAssignedUser = (value: unknown): value is ScheduleMember =>
	isRecord(value) && isText(value.id) && isRecord(value.name) && isText(value.name.full);
export const isAssignedUsers = (value: unknown): value is ScheduleMember[] =>
	Array.isArray(value) && value.length > 0 && value.every(isAssignedUser);

const keyOf = (userId: string) => generateLocalCacheKey(LocalCacheKeys.SCHEDULE, { userId });

/** The valid ones of the stored choices; each is checked by itself. */
function storedChoices(userId: string, canManageSchedule: boolean): Partial<Choices> {
	const stored: Partial<Record<keyof Choices, unknown>> = storage.readObject(keyOf(userId)) ?? {};
	const { selectedView, selectedAssignedUsers, isWeekendHidden, showUnscheduled } = stored;
	return {
		...(isSelectedView(selectedView) && { selectedView }),
		// Users who may not manage the schedule see their own.
		...(canManageSchedule && isAssignedUsers(selectedAssignedUsers) && { selectedAssignedUsers }),
		...(typeof isWeekendHidden === "boolean" && { isWeekendHidden }),
		...(typeof showUnscheduled === "boolean" && { showUnscheduled }),
	};
}

/** Shows the schedule as this user left it. */
export function useScheduleViewStorage(): void {
	const [member] = useDefaultAssignee();
	const set = useSetScheduleStore();
	const { getState } = useScheduleStoreSubscription();
	const { can } = useAuthorize();
	const canManageSchedule = can("manageSchedule");
	useEffect(() => {
		const choices = storedChoices(member.id, canManageSchedule);
		set({ ...getState(), selectedAssignedUsers: [member], ...choices });
	}, [member, canManageSchedule, set, getState]);
}

/** Updates the names of the selected members, which were stored with the selection. */
export function useUpdateMemberNames(): void {
	const canManageSchedule = useAuthorize().can("manageSchedule");
	const { data } = useQuery(USERS_QUERY, {
		skip: !canManageSchedule,
		fetchPolicy: "cache-and-network",
	});
	const [members, choose] = useSelectedAssignedUsers();
	useEffect(() => {
		const names = new Map(data?.users.nodes.map(({ id, name }) => [id, name.full]));
		const isOld = ({ id, name }: ScheduleMember) => (names.get(id) ?? name.full) !== name.full;
		if (members.some(isOld))
			choose(members.map(({ id, name }) => ({ id, name: { full: names.get(id) ?? name.full } })));
	}, [data, members, choose]);
}

/** Stores each later choice on the phone. */
export function useSyncScheduleViewWithStorage(): void {
	const { subscribe, getState } = useScheduleStoreSubscription();
	const [, userId = ""] = useDefaultAssignee();
	useEffect(
		() =>
			subscribe(() => {
				const { selectedView, selectedAssignedUsers, isWeekendHidden, showUnscheduled } =
					getState();
				const choices: Choices = {
					selectedView,
					selectedAssignedUsers,
					isWeekendHidden,
					showUnscheduled,
				};
				remember(keyOf(userId), { ...choices });
			}),
		[subscribe, getState, userId],
	);
}
