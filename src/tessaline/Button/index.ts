export { Button } from "./Button";
export { InternalButtonLoading } from "./InternalButtonLoading";
export { darkPattern, lightPattern } from "./patterns";
export { baseButtonHeight, smallButtonHeight } from "./styles";
export type * from "./types";
