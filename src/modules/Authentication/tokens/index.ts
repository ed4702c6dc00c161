export { clearTokens, getAccessToken, getRefreshToken, setAuthenticationTokens } from "./tokens";
