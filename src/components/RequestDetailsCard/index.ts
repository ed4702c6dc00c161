export { RequestDetailsCard } from "./RequestDetailsCard";
