/*
 * Loads the blank client's custom fields through Apollo and merges them into a client form held by
 * the caller. The query can deliver twice, from the cache and then from the network, and an effect
 * handles each delivery that changes the data. A ref remembers the defaults of the previous
 * delivery, so the merge receives the current values, the old defaults and the new ones together.
 * The hook returns nothing; its results reach the form through the update callback and the
 * registered form dependency.
 */
import { useQuery } from "@apollo/client/react";
import { useEffect, useRef } from "react";
import { type CustomFieldValue, updateFieldDefaults } from "@/components/CustomField";
import { dependencyOf, useFormDependency } from "@/components/Form";
import { BLANK_CLIENT } from "@/graphql/documents/newWork";
import type { UpdateClient } from "./useClientCreateReducer";

/**
 * Snapshot of both lists taken from one response, kept so that the next response can be compared
 * with it.
 */
interface Defaults {
	/**
	 * Fields that belong to the client itself.
	 */
	clientCustomFields: CustomFieldValue[];
	/**
	 * Fields of the first property in the response, or an empty list when the response has no
	 * property.
	 */
	propertyCustomFields: CustomFieldValue[];
}

/**
 * Adds the business's custom fields to a new client, with their defaults. The cached ones come first; the later
 * response doesn't overwrite what was typed meanwhile.
 */
export function useBlankClient(update: UpdateClient): void {
	// With cache-and-network, Apollo returns cached data at once if it has any and still sends the
	// request, so blankClient can change while the form is already in use. The merge below depends
	// on this two-step delivery.
	const query = useQuery(BLANK_CLIENT, { fetchPolicy: "cache-and-network" });
	// The first data is Apollo's result, undefined until something has arrived; the second is the
	// response field of the same name.
	const blankClient = query.data?.data;
	// Registers the query with the form under the key "customFields". The whole query result is
	// passed, not just its data, and this happens on every render, including those before any data
	// exists.
	useFormDependency(dependencyOf("customFields", query));
	// A ref rather than state, because storing the snapshot must not cause another render, and the
	// effect can read it without listing it as a dependency. It stays undefined until the first
	// response has been handled.
	const previousDefaultsRef = useRef<Defaults>(undefined);
	// Runs again when either blankClient or update changes identity. Callers should pass a stable
	// update function, since a new one on each render would repeat the merge on each render.
	useEffect(() => {
		// Nothing has arrived yet, so the form and the remembered defaults both stay as they are.
		if (!blankClient) return;
		// Only the first property is used as the source of property fields. With an empty
		// properties array, the optional access yields undefined and the fallback makes it an
		// empty list, so the merge gets an array in either case.
		const defaults: Defaults = {
			clientCustomFields: blankClient.customFields,
			propertyCustomFields: blankClient.properties[0]?.customFields ?? [],
		};
		// Must be read before the ref is overwritten on the next line, and outside the callback
		// below: a callback that ran later would find the new defaults in the ref and see no
		// difference between old and new. For example, if the cache delivers A and the network
		// then delivers B, the first run merges with undefined and A, the second with A and B.
		const previousDefaults = previousDefaultsRef.current;
		previousDefaultsRef.current = defaults;
		// The callback form works from the client passed to it rather than one captured at render
		// time, so edits made while the request was running take part in the merge. Each list is
		// merged separately against its own previous defaults, which are undefined on the first
		// run.
		update((client) => ({
			clientCustomFields: updateFieldDefaults(
				client.clientCustomFields,
				previousDefaults?.clientCustomFields,
				defaults.clientCustomFields,
			),
			propertyCustomFields: updateFieldDefaults(
				client.propertyCustomFields,
				previousDefaults?.propertyCustomFields,
				defaults.propertyCustomFields,
			),
		}));
	}, [blankClient, update]);
}
