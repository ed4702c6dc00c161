export { apolloFormSubmitPromise } from "./apolloFormSubmitPromise";
