export { ManageTeamLoader as ManageTeam } from "./ManageTeamLoader";
