import { InMemoryCache } from "@apollo/client";
import { possibleTypes } from "./possibleTypes.generated";
import { typePolicies } from "./typePolicies";

let cache: InMemoryCache | undefined;

/** The one cache of all clients, so that what one of them writes shows on every screen. */
export function createInMemoryCache(): InMemoryCache {
	cache ??= new InMemoryCache({ possibleTypes, typePolicies });
	return cache;
}
