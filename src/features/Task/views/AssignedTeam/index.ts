export { AssignedTeam } from "./AssignedTeam";
