export { useMakeAccount } from "./useMakeAccount";
