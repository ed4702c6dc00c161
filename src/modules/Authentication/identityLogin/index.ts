export { getAuthorizeParams, USER_CANCELLED_MESSAGES } from "./authorizeParams";
export { getErrorCodeFromAuth0Error, handleAuth0PostLoginError } from "./postLoginError";
export { deconstructAuth0IDToken, useAuth0Login } from "./useAuth0Login";
