export * from "./InputPassword";
export * from "./types";
