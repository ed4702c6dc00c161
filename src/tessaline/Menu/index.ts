export { Menu } from "./Menu";
export type * from "./types";
