export { ClientContactDetailsCard } from "./ClientContactDetailsCard";
