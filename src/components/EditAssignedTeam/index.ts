export { EditAssignedTeam } from "./EditAssignedTeam";
export { messages } from "./messages";
export { USERS_QUERY, useActivatedUsers } from "./useActivatedUsers";
