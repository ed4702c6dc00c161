export { Content } from "./Content";
export { getSpace } from "./styles";
export type * from "./types";
