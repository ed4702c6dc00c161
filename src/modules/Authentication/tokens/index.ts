export { checkIfTokenIsAuth0, deconstructJwt, type TokenPayload } from "./jwt";
export { clearTokens, getAccessToken, getRefreshToken, setAuthenticationTokens } from "./tokens";
