export { ContentOverlay } from "./ContentOverlay";
export type * from "./types";
