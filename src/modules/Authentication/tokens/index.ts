export { usesIdentityProviderTokens } from "./identityProviderTokens";
export {
	type AccessToken,
	checkIfTokenIsAuth0,
	deconstructJwt,
	ownerOf,
	type RefreshToken,
} from "./jwt";
export { ACCESS_TOKEN_KEY, getFromKeychain, REFRESH_TOKEN_KEY } from "./keychain";
export {
	clearTokens,
	forgetAccessToken,
	getAccessToken,
	getRefreshToken,
	renewAccessToken,
	setAccessToken,
	setAuthenticationTokens,
	setRefreshToken,
	storeAuthenticationTokens,
} from "./tokens";
