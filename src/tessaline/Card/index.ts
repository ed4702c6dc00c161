export { Card } from "./Card";
export { InternalCardHeader, type InternalCardHeaderProps } from "./InternalCardHeader";
export type * from "./types";
