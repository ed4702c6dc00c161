export * from "./InputChipText";
