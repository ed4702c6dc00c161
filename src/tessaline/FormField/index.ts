export * from "./FormField";
export * from "./types";
