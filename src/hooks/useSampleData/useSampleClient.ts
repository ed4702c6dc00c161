import type { ApolloClient } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import type { ClientTrackingOrigin } from "@/graphql/enums";
import { useAccountContext } from "@/providers/Account";
import { CREATE_CLIENT, SEARCH_CLIENTS_BY_EMAIL } from "./documents";
import type { SampleDataQuery } from "./documents.generated";

export const BRISKO_HQ = {
	street1: "10130 103 Street NW",
	city: "Edmonton",
	province: "Alberta",
	postalCode: "T5J 3N9",
	country: "Canada",
};
export const BRISKO_US = {
	street1: "350 5th Avenue",
	city: "New York",
	province: "New York",
	postalCode: "10118",
	country: "United States",
};

export const useSampleProperty = () =>
	useAccountContext().account.country === "Canada" ? BRISKO_HQ : BRISKO_US;

export interface SampleClient {
	id: string;
	name: string;
	property: { id: string };
}

interface SampleClientRequest {
	accountInfo: SampleDataQuery["account"];
	trackingOrigin: ClientTrackingOrigin;
}

/** Finds the client with this e-mail address. */
async function findClientByEmail(apollo: ApolloClient, email: string) {
	const { data } = await apollo.query({
		query: SEARCH_CLIENTS_BY_EMAIL,
		variables: { searchTerm: email },
		fetchPolicy: "network-only",
	});
	// The search also matches parts of an address: "ann@…" finds "joann@…", which is another client.
	const isSameEmail = ({ address }: { address: string }) =>
		address.toLowerCase() === email.toLowerCase();
	const match = data?.clientEmails.nodes.find(({ client }) => client?.emails.some(isSameEmail));
	return match?.client;
}

/** Returns the account's owner as a client. Searches by e-mail first, so that no duplicate is created. */
export function useSampleClient() {
	const apollo = useApolloClient();
	const address = useSampleProperty();
	return useCallback(
		async ({
			accountInfo,
			trackingOrigin,
		}: SampleClientRequest): Promise<SampleClient | undefined> => {
			const { accountOwner: owner, phone } = accountInfo;
			if (!owner) return undefined;
			const { first: firstName, last: lastName } = owner.name;
			const email = owner.email?.raw ?? "";

			const createClient = async () => {
				const { data } = await apollo.mutate({
					mutation: CREATE_CLIENT,
					variables: {
						client: {
							firstName,
							lastName,
							sampleData: true,
							trackingOrigin,
							emails: [{ primary: true, address: email }],
							phones: phone ? [{ number: phone, primary: true, smsAllowed: true }] : undefined,
							properties: [{ address }],
						},
					},
				});
				return data?.clientCreate.userErrors.length ? undefined : data?.clientCreate.client;
			};
			const existingClient = await findClientByEmail(apollo, email);
			const sampleClient = existingClient ?? (await createClient());
			return {
				id: sampleClient?.id ?? "",
				name: `${firstName} ${lastName}`,
				property: { id: sampleClient?.clientProperties.nodes[0]?.id ?? "" },
			};
		},
		[apollo, address],
	);
}
