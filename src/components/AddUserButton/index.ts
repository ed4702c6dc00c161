export { AddUserButton, type AddUserButtonProps } from "./AddUserButton";
