export { UserProfileEditLoader as UserProfileEdit } from "./UserProfileEditLoader";
