export { AssignedTeamCard, type TeamMember } from "./AssignedTeamCard";
export { getAssignedTeam } from "./getAssignedTeam";
export { messages } from "./messages";
