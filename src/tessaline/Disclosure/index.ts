export * from "./Disclosure";
export * from "./types";
