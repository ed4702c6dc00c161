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

type Choices = Pick<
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

const keyOf = (userId: string) => generateLocalCacheKey(LocalCacheKeys.SCHEDULE, { userId });

/** The valid ones of the stored choices; each is checked by itself. */
function storedChoices(userId: string, canManageSchedule: boolean): Partial<Choices> {
	const stored: Partial<Record<keyof Choices, unknown>> = storage.readObject(keyOf(userId)) ?? {};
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
	const set = useSetScheduleStore();
	const { getState } = useScheduleStoreSubscription();
	const { can } = useAuthorize();
	const canManageSchedule = can("manageSchedule");
	useEffect(() => {
		const choices = storedChoices(member.id, canManageSchedule);
		set({ ...getState(), selectedAssignedUsers: [member], ...choices });
	}, [member, canManageSchedule, set, getState]);
}

/** The members to show, in the order of the team's list. */
export function membersToShow(
	chosenIds: readonly string[],
	/** Undefined until loaded: then the shown members stay. */
	team: readonly ScheduleMember[] | undefined,
	shown: readonly ScheduleMember[],
	self: ScheduleMember,
): ScheduleMember[] {
	if (!team) return [...shown];
	const wanted = new Set(chosenIds.length > 0 ? chosenIds : [self.id]);
	const members = team
		.filter(({ id }) => wanted.has(id))
		.map(({ id, name: { full } }) => ({ id, name: { full } }));
	return members.length > 0 ? members : [self];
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
	const [self] = useDefaultAssignee();
	const [members, choose] = useSelectedAssignedUsers();
	const [wholeTeam, setWholeTeam] = useWholeTeam();
	useEffect(() => {
		if (!team) return;
		const chosen = idsOf(members);
		const isEverybody =
			wholeTeam?.length === chosen.length && wholeTeam.every((id) => chosen.includes(id));
		const inTeam = new Set(idsOf(team));
		const all = [...team, ...members.filter(({ id }) => !inTeam.has(id))];
		const next = membersToShow(isEverybody ? idsOf(all) : chosen, all, members, self);
		if (equal(next, members)) return;
		choose(next);
		if (isEverybody) setWholeTeam(idsOf(all));
	}, [team, members, wholeTeam, self, choose, setWholeTeam]);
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
				const choices: Choices = {
					selectedView,
					selectedAssignedUsers,
					wholeTeam,
					isWeekendHidden,
					showUnscheduled,
				};
				storeOptional(keyOf(userId), { ...choices });
			}),
		[subscribe, getState, userId],
	);
}
