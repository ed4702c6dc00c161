export { UserContext, UserProvider, type UserState, useUserContext } from "./UserProvider";
