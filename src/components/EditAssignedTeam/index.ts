export { EditAssignedTeam } from "./EditAssignedTeam";
export { messages } from "./messages";
export type { TeamRecord } from "./saveSharedTeam";
export { USERS_QUERY, useActivatedUsers } from "./useActivatedUsers";
