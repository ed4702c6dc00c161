export { UserCreateLoader as UserCreate } from "./UserCreateLoader";
