export {
	createActionCableLink,
	type EncapsulatedAuthenticatedActionCableLink,
} from "./actionCableLink";
export { createAuthLink } from "./authLink";
export { createErrorLink } from "./errorLink";
export { createFirstRowsLink } from "./firstRowsLink";
export {
	createAmplitudeLink,
	createSardineLink,
	createTovelLink,
	setAmplitudeSessionId,
} from "./headerLinks";
export { createHttpLink, transportOptions, withTimeLimit } from "./httpLink";
export { createPartialResultLink } from "./partialResultLink";
export { createRenewalLink } from "./renewalLink";
export { splitLinks } from "./splitLinks";
export { createWholeListsLink } from "./wholeListsLink";
