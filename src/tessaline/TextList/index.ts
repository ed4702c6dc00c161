export * from "./TextList";
export type * from "./types";
