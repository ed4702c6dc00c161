export { EditAssignedTeam } from "./EditAssignedTeam";
export { messages } from "./messages";
export type { SavedRecord } from "./saveSharedTeam";
export { USERS_QUERY, useActivatedUsers } from "./useActivatedUsers";
