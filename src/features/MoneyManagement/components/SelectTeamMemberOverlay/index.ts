export { SelectTeamMemberOverlay } from "./SelectTeamMemberOverlay";
export { useMapTeamMemberList } from "./useMapTeamMemberList";
