export { failureText } from "./failureText";
export { isSignedIn } from "./isSignedIn";
export { defaultUserGql, onUserFetchComplete, USER_QUERY_GQL } from "./query";
export {
	createUserContext,
	type FetchPolicy,
	UserContext,
	UserProvider,
	useUser,
	useUserContext,
} from "./UserProvider";
export { useEncodedUserId, useUserId } from "./useUserId";
