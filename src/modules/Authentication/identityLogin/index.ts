export { getAuthorizeParams, USER_CANCELLED_MESSAGES } from "./authorizeParams";
export { deconstructAuth0IDToken } from "./getRefreshAndAccessTokens";
export { getErrorCodeFromAuth0Error, handleAuth0PostLoginError } from "./postLoginError";
export { useAuth0Login } from "./useAuth0Login";
