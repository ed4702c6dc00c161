export { UserContactDetailsCard } from "./UserContactDetailsCard";
