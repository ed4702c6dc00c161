export { checkIfTokenIsAuth0, deconstructJwt, type TokenPayload } from "./jwt";
export {
	clearTokens,
	forgetAccessToken,
	getAccessToken,
	getRefreshToken,
	setAuthenticationTokens,
} from "./tokens";
