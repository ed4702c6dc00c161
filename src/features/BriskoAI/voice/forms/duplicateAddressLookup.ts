import type { LookupHandler } from "./definition";
import { addressSchema } from "./fields";
import { CLIENT_PROPERTIES_SEARCH_QUERY } from "./lookupQueries";
import { queryService } from "./queryService";

const addressToString = (...parts: unknown[]) => parts.filter(Boolean).join(" ");

const duplicateAddressMessage = `We found existing properties that may match this new property's address. Please review them to avoid creating a duplicate.

        Definitions:
        - Identical: Every address field that is provided for the new property exactly matches the corresponding field on an existing property. Both properties must have the same fields filled out.
        - Subset: The street address matches exactly, and every other address field that has been provided for the new property also matches. The existing property may have additional fields filled out that the new property doesn't have.

        When listing matches, read each address aloud verbatim from data.potentialMatches, number them (1., 2., 3., ...), and do not summarize or omit fields.`;

const duplicateAddressChoices = {
	choices: [
		{
			id: "prompt_for_subset_continuation",
			condition:
				"if data.newPropertyAddress is a subset of any of the 'data.potentialMatches' addresses",
			prompt:
				"Read aloud, numbered, the full addresses of all potential subset matches from data.potentialMatches (street matches and all other provided fields match). After reading them, ask: 'Do any of these match the property you're trying to add, or should I continue creating a new one?'",
		},
		{
			id: "prompt_for_identical_continuation",
			condition:
				"if data.newPropertyAddress is identical to any of the 'data.potentialMatches' addresses",
			prompt:
				"Read aloud, numbered, the identical matching address(es) from data.potentialMatches. Then ask the user if they would still like to continue creating a new property despite an identical match being found.",
		},
	],
};

/** More addresses than a user wants to hear read aloud. */
const MAX_LISTED_MATCHES = 20;

/** Finds properties of the client that may be the new one. */
export const checkForDuplicateAddressHandler: LookupHandler = {
	async handler({ dependencies: { apiClient }, form }) {
		const { clientId, propertyNickname } = form;
		const givenAddress = addressSchema.safeParse(form.address);
		if (typeof clientId !== "string" || !givenAddress.success) return undefined;
		const { street1, street2, city, province, postalCode, country } = givenAddress.data;
		const searchTerm = addressToString(street1, street2, city, province, postalCode, country);
		if (!searchTerm) return undefined;
		const { properties } = await queryService(apiClient, CLIENT_PROPERTIES_SEARCH_QUERY, {
			searchTerm,
			clientId,
		});
		if (!properties.nodes.length) return undefined;
		const potentialMatches = properties.nodes
			.slice(0, MAX_LISTED_MATCHES)
			.map(({ address }) =>
				addressToString(
					address.street,
					address.city,
					address.province,
					address.postalCode,
					address.country,
				),
			);
		const lookupResult = {
			message: duplicateAddressMessage,
			data: {
				clientId,
				newPropertyName: propertyNickname ?? null,
				newPropertyAddress: searchTerm,
				potentialMatches,
			},
			next: duplicateAddressChoices,
		};
		return JSON.stringify(lookupResult, null, 2);
	},
	onError: () =>
		JSON.stringify({
			type: "ERROR",
			source: "propertyCreate.checkForDuplicateAddress",
			message: "Error checking for duplicate property address",
		}),
};
