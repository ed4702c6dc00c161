import { useQuery } from "@apollo/client/react";
import equal from "fast-deep-equal";
import { useEffect } from "react";
import { USERS_QUERY } from "@/components/EditAssignedTeam";
import { useAuthorize } from "@/providers/Authorization";
import {
	useDefaultAssignee,
	useSelectedAssignedUsers,
	useWholeTeam,
} from "@/providers/ScheduleStore";
import { idsOf } from "@/utils/mergeListChanges";
import { membersToShow } from "./membersToShow";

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
		const formerMembers = members.filter(({ id }) => !teamIds.has(id));
		const allMembers = [...team, ...formerMembers];
		const nextMembers = membersToShow({
			selectedIds: isEverybody ? idsOf(allMembers) : selectedIds,
			team: allMembers,
			visibleMembers: members,
			signedInMember,
		});
		if (equal(nextMembers, members)) return;
		setMembers(nextMembers);
		if (isEverybody) setWholeTeam(idsOf(allMembers));
	}, [team, members, wholeTeam, signedInMember, setMembers, setWholeTeam]);
}
