export { TaskEditAssignedTeam } from "./TaskEditAssignedTeam";
