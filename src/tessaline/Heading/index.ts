export { HEADING_MAX_SCALED_FONT_SIZE, Heading } from "./Heading";
export type * from "./types";
