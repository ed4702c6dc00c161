import { useApolloClient } from "@apollo/client/react";
import { sendChanges } from "@/components/Form";
import { type EditableLineItem, PRODUCTS_AND_SERVICES_CREATE } from "@/features/LineItem";
import { ProductsAndServicesCategory } from "@/graphql/enums";
import { createRecord, submitChange } from "@/graphql/submit";
import { useAskIfOtherRecord, useSaveOnce } from "@/hooks/useSaveOnce";
import { PRODUCTS_AND_SERVICES_EDIT } from "./documents";
import { fetchProductsByName, refetchProductLists } from "./productCatalogue";

export interface ProductValues {
	name: string;
	description: string;
	/** A text while it is being typed. */
	unitPrice?: number | string | null;
}

const toProductInput = ({ name, description, unitPrice }: ProductValues) => ({
	name: name.trim(),
	description: description ?? "",
	defaultUnitCost: Number(unitPrice) || 0,
});
type ProductInput = ReturnType<typeof toProductInput>;

/** For new ones only: an edit keeps what the office has set. */
const defaultsOfNewServices = { category: ProductsAndServicesCategory.SERVICE, taxable: true };

/** Saves a new product or service once, or changes an existing one; rejects with a `FormSubmitError`. */
export function useProductOrServiceUpsert({ lineItem }: { lineItem?: EditableLineItem }) {
	const client = useApolloClient();
	const askIfOtherRecord = useAskIfOtherRecord();

	const edit = async (productOrServiceId: string, input: Partial<ProductInput>) => {
		await submitChange(
			productOrServiceId,
			({ variables }) => client.mutate({ mutation: PRODUCTS_AND_SERVICES_EDIT, variables }),
			{ productOrServiceId, input },
		);
		return { id: productOrServiceId };
	};

	const createOnce = useSaveOnce<ProductInput, { id: string }>({
		save: (input) =>
			createRecord(
				client,
				PRODUCTS_AND_SERVICES_CREATE,
				{ input: { ...input, ...defaultsOfNewServices } },
				"productOrService",
			),
		async listExistingIds({ name }) {
			const products = await fetchProductsByName(client, name);
			return products.map(({ id }) => id);
		},
		async findCandidates(input) {
			const products = await fetchProductsByName(client, input.name);
			return products.filter(
				({ name, description, defaultUnitCost }) =>
					name === input.name &&
					(description ?? "") === input.description &&
					defaultUnitCost === input.defaultUnitCost,
			);
		},
		askIfOtherRecord: (_, { name }) => askIfOtherRecord(name),
		saveChanges: ({ id }, input) => edit(id, input),
	});

	const saveChanges = sendChanges<ProductValues, unknown>(({ changes, values }) => {
		const { name, description, defaultUnitCost } = toProductInput(values);
		return edit(lineItem?.id ?? "", {
			...("name" in changes && { name }),
			...("description" in changes && { description }),
			...("unitPrice" in changes && { defaultUnitCost }),
		});
	});

	const handleSubmit = async (
		values: ProductValues,
		changes: Partial<ProductValues>,
		valuesBefore: Partial<ProductValues>,
	): Promise<void> => {
		if (lineItem) await saveChanges(values, changes, valuesBefore);
		else await createOnce(toProductInput(values));
		refetchProductLists(client);
	};
	return { handleSubmit };
}
