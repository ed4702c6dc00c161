export { Card } from "./Card";
export { InternalCardHeader } from "./InternalCardHeader";
export type * from "./types";
