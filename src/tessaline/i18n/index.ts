export { dateFormatter } from "./dateFormatter";
export * from "./useTessalineI18n";
