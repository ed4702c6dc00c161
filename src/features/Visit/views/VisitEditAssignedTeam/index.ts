export { VisitEditAssignedTeam } from "./VisitEditAssignedTeam";
