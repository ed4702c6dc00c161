export { Flex, Grid } from "./Flex";
export type * from "./types";
