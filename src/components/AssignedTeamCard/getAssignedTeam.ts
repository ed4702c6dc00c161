import type { TeamMember } from "./AssignedTeamCard";

/** The people of an appointment, in the service's order. */
export const getAssignedTeam = (
	nodes: readonly { id: string; name: { full: string } }[] = [],
): TeamMember[] => nodes.map(({ id, name }) => ({ id, name: name.full }));
