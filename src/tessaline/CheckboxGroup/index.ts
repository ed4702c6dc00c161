export * from "./CheckboxGroup";
export * from "./types";
