export { Icon } from "./Icon";
export type * from "./types";
