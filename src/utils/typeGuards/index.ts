export {
	assertHasTypename,
	isApolloClient,
	isArray,
	isRecord,
	makeIsArrayOf,
	makeIsNonEmptyArrayOf,
} from "./typeGuards";
