export { CustomFormsCard } from "./CustomFormsCard";
