import { useApolloClient, useMutation } from "@apollo/client/react";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { useSaveOnce } from "@/hooks/useSaveOnce";
import { navigateBack } from "@/navigation/routes";
import type { PickedLineItem } from "../components/LineItemSelector";
import { lineItemToLineItemAttribute } from "../utils/lineItemAttributes";
import type { WorkObjectEnum } from "../utils/vocabulary";
import {
	isLineFrom,
	type LineItemsAnswer,
	useCreateLineItemMutationDefinition,
	useLinesQuery,
} from "./definitions";
import { useLineItemProgressInvoicingScheduleUpdate } from "./useLineItemProgressInvoicingScheduleUpdate";

interface WorkObject {
	workObjectType: WorkObjectEnum;
	workObjectId: string;
}

/**
 * What the products' list does with a choice for a stored work object: several are added as they are, and a
 * single one is left to the line's form. It rejects when they weren't added, and the list then says why.
 */
export function useAddPickedLineItems({ workObjectType, workObjectId }: WorkObject) {
	const apollo = useApolloClient();
	const { mutation, variablesFor } = useCreateLineItemMutationDefinition(workObjectType);
	const [create] = useMutation(mutation);
	const lines = useLinesQuery(workObjectType, workObjectId);
	const { handleOnCompleted } = useLineItemProgressInvoicingScheduleUpdate({ workObjectType });
	const fetchLines = async () => {
		const { data } = await apollo.query({ ...lines, fetchPolicy: "network-only" });
		return data?.[workObjectType];
	};
	const save = (picked: PickedLineItem[]): Promise<LineItemsAnswer> => {
		const attributes = picked.map(lineItemToLineItemAttribute);
		return apolloFormSubmitPromise(() =>
			create({ variables: variablesFor({ workObjectId, attributes }) }),
		);
	};
	const saveOnce = useSaveOnce<PickedLineItem[], LineItemsAnswer>({
		save,
		listBefore: async () => (await fetchLines())?.lineItems.nodes.map(({ id }) => id) ?? [],
		async findSaved(picked, _, before) {
			const found = await fetchLines();
			const added = (found?.lineItems.nodes ?? []).filter(({ id }) => !before.includes(id));
			const isThere = picked
				.map(lineItemToLineItemAttribute)
				.every((sent) => added.some((line) => isLineFrom(sent, line)));
			return isThere ? { data: { userErrors: [], [workObjectType]: found } } : undefined;
		},
		// More may have been picked since.
		async saveChanges(found, picked, sent) {
			const missing = picked.filter(({ name }) => !sent.some((one) => one.name === name));
			return missing.length ? save(missing) : found;
		},
	});
	return (selected: PickedLineItem | PickedLineItem[]): Promise<unknown> | undefined => {
		if (!Array.isArray(selected) || selected.length < 2) return undefined;
		return saveOnce(selected).then((answer) => {
			handleOnCompleted(answer);
			navigateBack();
		});
	};
}
