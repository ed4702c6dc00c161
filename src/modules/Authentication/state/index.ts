export {
	AuthenticationProvider,
	createAuthenticationContext,
	useAuthenticationDispatch,
	useAuthenticationState,
} from "./AuthenticationProvider";
export type { AuthenticationAction } from "./authReducer";
export { markSessionAuthMethodUsingAccessToken } from "./markSessionAuthMethod";
export { getEagerAuthResult, rereadSignIn, startEagerAuthCheck } from "./startEagerAuthCheck";
