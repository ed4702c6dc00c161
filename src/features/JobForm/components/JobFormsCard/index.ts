export { JobFormsCard } from "./JobFormsCard";
