export { AddUserButton } from "./AddUserButton";
