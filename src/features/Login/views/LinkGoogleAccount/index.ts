export { LinkGoogleAccountLoader as LinkGoogleAccount } from "./LinkGoogleAccountLoader";
