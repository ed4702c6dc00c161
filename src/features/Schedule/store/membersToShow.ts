import type { ScheduleMember } from "@/providers/ScheduleStore";

interface MemberSelection {
	selectedIds: readonly string[];
	/** Undefined until loaded. Until then, the visible members stay. */
	team: readonly ScheduleMember[] | undefined;
	visibleMembers: readonly ScheduleMember[];
	/** Shown if no other member is left. */
	signedInMember: ScheduleMember;
}

/** The members to show, in the order of the team's list. */
export function membersToShow({
	selectedIds,
	team,
	visibleMembers,
	signedInMember,
}: MemberSelection): ScheduleMember[] {
	if (!team) return [...visibleMembers];
	const wantedIds = new Set(selectedIds.length > 0 ? selectedIds : [signedInMember.id]);
	const members = team
		.filter(({ id }) => wantedIds.has(id))
		.map(({ id, name: { full } }) => ({ id, name: { full } }));
	return members.length > 0 ? members : [signedInMember];
}
