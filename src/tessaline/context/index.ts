export * from "./TessalineContext";
export * from "./TessalineFormContext";
