export { mapTeamMembers, TeamSelector, type TeamUser } from "./TeamSelector";
