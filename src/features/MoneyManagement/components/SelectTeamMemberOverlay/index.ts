export { SelectTeamMemberOverlay } from "./SelectTeamMemberOverlay";
export { titleCase } from "./titleCase";
export { useMapTeamMemberList } from "./useMapTeamMemberList";
