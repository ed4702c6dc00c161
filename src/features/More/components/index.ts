export { MoreItemList } from "./MoreItemList";
export { MoreTileGrid } from "./MoreTileGrid";
export { type MoreAccount, ProfileHeader } from "./ProfileHeader";
export type { MenuItem } from "./types";
