export { PermissionsCard } from "./PermissionsCard";
