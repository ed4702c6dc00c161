import type { TeamMember } from "@/components/AssignedTeamCard";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		AssignedTeam: {
			initialAssignedUserIds?: string[];
			/** Gets the chosen members; `editFuture` is for what repeats. */
			setAssignedTeam: (team: TeamMember[], editFuture: boolean) => void;
		};
	}
}
