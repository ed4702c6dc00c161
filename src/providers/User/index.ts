export { UserContext, UserProvider, type UserState, useUserContext } from "./UserProvider";
export { useEncodedUserId, useUserId } from "./useUserId";
