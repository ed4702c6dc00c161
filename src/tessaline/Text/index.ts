export { TEXT_MAX_SCALED_FONT_SIZES, Text } from "./Text";
export type * from "./types";
