import type { ApolloClient } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import {
	type EditableLineItem,
	INITIAL_PRODUCTS_LIST,
	PRODUCT_SEARCH,
	PRODUCTS_AND_SERVICES_CREATE,
} from "@/features/LineItem";
import { ProductsAndServicesCategory } from "@/graphql/enums";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { useSaveOnce } from "@/hooks/useSaveOnce";
import { type FormSubmitError, FormSubmitErrorType } from "@/tessaline";
import { PRODUCTS_AND_SERVICES_DELETE, PRODUCTS_AND_SERVICES_EDIT } from "./documents";

export interface ProductValues {
	name: string;
	description: string;
	/** A text while it is typed. */
	unitPrice?: number | string | null;
}

const toInput = ({ name, description, unitPrice }: ProductValues) => ({
	name: name.trim(),
	description: description ?? "",
	category: ProductsAndServicesCategory.SERVICE,
	defaultUnitCost: Number(unitPrice) || 0,
	taxable: true,
});
type Input = ReturnType<typeof toInput>;

/** Of that name, as the service has them now. */
async function findByName(client: ApolloClient, searchTerm: string) {
	const { data } = await client.query({
		query: PRODUCT_SEARCH,
		variables: { searchTerm },
		fetchPolicy: "network-only",
	});
	return data?.productsSearch.nodes ?? [];
}

/** The lists that show a changed catalogue; what isn't on screen asks for itself when it opens. */
const refreshLists = (client: ApolloClient) =>
	void client
		.refetchQueries({ include: [INITIAL_PRODUCTS_LIST, PRODUCT_SEARCH] })
		.catch(() => undefined);

/** Saves a new product or service once, or changes a known one; rejects as a form's save does. */
export function useProductOrServiceUpsert({ lineItem }: { lineItem?: EditableLineItem }) {
	const client = useApolloClient();
	/** By name, what bore it before the first attempt: two may look the same. */
	const [before] = useState(() => new Map<string, readonly string[]>());
	const edit = async (productOrServiceId: string, input: Input) => {
		await apolloFormSubmitPromise(() =>
			client.mutate({
				mutation: PRODUCTS_AND_SERVICES_EDIT,
				variables: { productOrServiceId, input },
			}),
		);
		return { id: productOrServiceId };
	};
	const createOnce = useSaveOnce<Input, { id: string }>({
		save: async (input) => {
			if (!before.has(input.name)) {
				const namesakes = await findByName(client, input.name).catch((error) => {
					throw { errorType: FormSubmitErrorType.NetworkError, networkErrors: String(error) };
				});
				before.set(
					input.name,
					namesakes.map(({ id }) => id),
				);
			}
			const { data } = await apolloFormSubmitPromise(() =>
				client.mutate({ mutation: PRODUCTS_AND_SERVICES_CREATE, variables: { input } }),
			);
			return { id: data.productOrService?.id ?? "" };
		},
		findSaved: async (input) => {
			const older = before.get(input.name);
			// Nothing was sent yet.
			if (!older) return undefined;
			return (await findByName(client, input.name)).find(
				({ id, name, description, defaultUnitCost }) =>
					!older.includes(id) &&
					name === input.name &&
					(description ?? "") === input.description &&
					defaultUnitCost === input.defaultUnitCost,
			);
		},
		saveChanges: ({ id }, input) => edit(id, input),
	});
	const handleSubmit = async (values: ProductValues): Promise<void> => {
		const input = toInput(values);
		await (lineItem ? edit(lineItem.id, input) : createOnce(input));
		refreshLists(client);
	};
	return { handleSubmit };
}

/** Takes a product or service off the list; rejects as a form's save does. */
export function useProductOrServiceDelete({ lineItem }: { lineItem?: EditableLineItem }) {
	const client = useApolloClient();
	const isGone = async ({ id, name }: EditableLineItem) =>
		!(await findByName(client, name)).some((found) => found.id === id);
	const handleRemove = async (): Promise<void> => {
		if (!lineItem) return;
		const input = { productsAndServicesIds: [lineItem.id] };
		try {
			await apolloFormSubmitPromise(() =>
				client.mutate({ mutation: PRODUCTS_AND_SERVICES_DELETE, variables: { input } }),
			);
		} catch (failure) {
			// The answer may have been lost after the service had done it.
			const isRefusal = (failure as FormSubmitError).errorType === FormSubmitErrorType.UserError;
			if (isRefusal || !(await isGone(lineItem).catch(() => false))) throw failure;
		}
		client.cache.evict({
			id: client.cache.identify({ __typename: "ProductOrService", id: lineItem.id }),
		});
		refreshLists(client);
	};
	return { handleRemove };
}
