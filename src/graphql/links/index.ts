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
export { createPartialAnswerLink } from "./partialAnswerLink";
export { createRenewalLink } from "./renewalLink";
export { splitLinks } from "./splitLinks";
export { createWholeListsLink } from "./wholeListsLink";
