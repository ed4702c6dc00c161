export * from "./Flex";
export type * from "./types";
