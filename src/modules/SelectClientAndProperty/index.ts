export {
	SELECT_CLIENT_AND_PROPERTY_TEST_ID,
	SelectClient,
	SelectClientAndProperty,
} from "./SelectClientAndProperty";
export {
	useClientAndPropertySelect,
	useClientSelect,
	usePropertySelect,
} from "./useClientAndPropertySelect";
export { PROPERTY_QUERY_BY_ID, usePropertyQueryById } from "./usePropertyQueryById";
