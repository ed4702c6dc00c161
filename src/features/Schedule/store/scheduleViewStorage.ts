import { useQuery } from "@apollo/client/react";
import equal from "fast-deep-equal";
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
	useWholeTeam,
} from "@/providers/ScheduleStore";
import { idsOf } from "@/utils/mergeListChanges";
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

/** The valid ones of the stored choices; each is checked by itself. */
function readStoredOptions(userId: string, canManageSchedule: boolean): Partial<StoredOptions> {
	const stored: Partial<Record<keyof StoredOptions, unknown>> =
		storage.readObject(getStorageKey(userId)) ?? {};
	const { selectedView, selectedAssignedUsers, wholeTeam, isWeekendHidden, showUnscheduled } =
		stored;
	return {
		...(isSelectedView(selectedView) && { selectedView }),
		// Users who may not manage the schedule see their own.
		...(canManageSchedule && isAssignedUsers(selectedAssignedUsers) && { selectedAssignedUsers }),
		...(Array.isArray(wholeTeam) && wholeTeam.every(isText) && { wholeTeam }),
		...(typeof isWeekendHidden === "boolean" && { isWeekendHidden }),
		...(typeof showUnscheduled === "boolean" && { showUnscheduled }),
	};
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

/** The members to show, in the order of the team's list. */
export function membersToShow(
	selectedIds: readonly string[],
	/** Undefined until loaded: then the shown members stay. */
	team: readonly ScheduleMember[] | undefined,
	visibleMembers: readonly ScheduleMember[],
	signedInMember: ScheduleMember,
): ScheduleMember[] {
	if (!team) return [...visibleMembers];
	const wantedIds = new Set(selectedIds.length > 0 ? selectedIds : [signedInMember.id]);
	const members = team
		.filter(({ id }) => wantedIds.has(id))
		.map(({ id, name: { full } }) => ({ id, name: { full } }));
	return members.length > 0 ? members : [signedInMember];
}

/**
 * Follows the team: renamed members get their new name, and new ones are selected if everybody was. Those who have left
 * stay until other members are chosen, since somebody else has to go to their visits.
 */
export function useFollowTeam(): void {
	const canManageSchedule = useAuthorize().can("manageSchedule");
	const { data, loading } = useQuery(USERS_QUERY, {
		skip: !canManageSchedule,
		fetchPolicy: "cache-and-network",
	});
	// A cached list may lack a member who was selected since.
	const team = loading ? undefined : data?.users.nodes;
	const [signedInMember] = useDefaultAssignee();
	const [members, setMembers] = useSelectedAssignedUsers();
	const [wholeTeam, setWholeTeam] = useWholeTeam();
	useEffect(() => {
		if (!team) return;
		const selectedIds = idsOf(members);
		const isEverybody =
			wholeTeam?.length === selectedIds.length && wholeTeam.every((id) => selectedIds.includes(id));
		const teamIds = new Set(idsOf(team));
		const allMembers = [...team, ...members.filter(({ id }) => !teamIds.has(id))];
		const nextMembers = membersToShow(
			isEverybody ? idsOf(allMembers) : selectedIds,
			allMembers,
			members,
			signedInMember,
		);
		if (equal(nextMembers, members)) return;
		setMembers(nextMembers);
		if (isEverybody) setWholeTeam(idsOf(allMembers));
	}, [team, members, wholeTeam, signedInMember, setMembers, setWholeTeam]);
}

/** Stores each later choice on the phone. */
export function useSyncScheduleViewWithStorage(): void {
	const { subscribe, getState } = useScheduleStoreSubscription();
	const [, userId = ""] = useDefaultAssignee();
	useEffect(
		() =>
			subscribe(() => {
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
			}),
		[subscribe, getState, userId],
	);
}
