export * from "./InputText";
export * from "./types";
