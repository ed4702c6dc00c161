import { useApolloClient, useMutation } from "@apollo/client/react";
import { useRef } from "react";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { useSaveOnce } from "@/hooks/useSaveOnce";
import { navigateBack } from "@/navigation/routes";
import type { PickedLineItem } from "../components/LineItemSelector";
import { lineItemToLineItemAttribute } from "../utils/lineItemAttributes";
import type { WorkObjectEnum } from "../utils/vocabulary";
import {
	type LineItemsAnswer,
	useCreateLineItemMutationDefinition,
	useLinesQuery,
} from "./definitions";
import { useLineItemProgressInvoicingScheduleUpdate } from "./useLineItemProgressInvoicingScheduleUpdate";

interface WorkObject {
	workObjectType: WorkObjectEnum;
	workObjectId: string;
	/** The lines that it has now. */
	lineItems: readonly { id: string }[];
}

/** With the names of the lines that an attempt without an answer has added after all. */
type Added = LineItemsAnswer & { names?: readonly string[] };

/**
 * What the products' list does with a choice for a stored work object: several are added as they are, and a
 * single one is left to the line's form. It rejects when they weren't added, and the list then says why.
 */
export function useAddPickedLineItems({ workObjectType, workObjectId, lineItems }: WorkObject) {
	const apollo = useApolloClient();
	const { mutation, variablesFor } = useCreateLineItemMutationDefinition(workObjectType);
	const [create] = useMutation(mutation);
	const lines = useLinesQuery(workObjectType, workObjectId);
	const { handleOnCompleted } = useLineItemProgressInvoicingScheduleUpdate({ workObjectType });
	/** The lines at the first press: by the next one the screen below may have fetched the new ones. */
	const before = useRef<string[]>(undefined);
	const save = (picked: PickedLineItem[]): Promise<Added> => {
		const attributes = picked.map(lineItemToLineItemAttribute);
		return apolloFormSubmitPromise(() =>
			create({ variables: variablesFor({ workObjectId, attributes }) }),
		);
	};
	const saveOnce = useSaveOnce<PickedLineItem[], Added>({
		save,
		async findSaved(picked) {
			const { data } = await apollo.query({ ...lines, fetchPolicy: "network-only" });
			const found = data?.[workObjectType];
			const added = (found?.lineItems.nodes ?? []).filter(
				({ id }) => !before.current?.includes(id),
			);
			const isThere = picked.every(({ name }) => added.some((line) => line.name === name));
			return isThere
				? {
						names: added.map(({ name }) => name),
						data: { userErrors: [], [workObjectType]: found },
					}
				: undefined;
		},
		// More may have been picked since.
		saveChanges(found, picked) {
			const missing = picked.filter(({ name }) => !found.names?.includes(name));
			return missing.length ? save(missing) : Promise.resolve(found);
		},
	});
	return (selected: PickedLineItem | PickedLineItem[]): Promise<unknown> | undefined => {
		if (!Array.isArray(selected) || selected.length < 2) return undefined;
		before.current ??= lineItems.map(({ id }) => id);
		return saveOnce(selected).then((answer) => {
			before.current = undefined;
			handleOnCompleted(answer);
			navigateBack();
		});
	};
}
