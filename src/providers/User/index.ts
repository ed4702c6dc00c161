export { failureText } from "./failureText";
export { isSignedIn } from "./isSignedIn";
export { defaultUserGql, onUserFetchComplete, USER_QUERY_GQL } from "./query";
export {
	createUserContext,
	UserContext,
	UserProvider,
	useUserContext,
} from "./UserProvider";
export { type FetchPolicy, useUser } from "./useUser";
export { useEncodedUserId, useUserId } from "./useUserId";
