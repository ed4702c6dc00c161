import { useApolloClient, useMutation } from "@apollo/client/react";
import { useEffect, useRef } from "react";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { useSaveOnce } from "@/hooks/useSaveOnce";
import { type HeldLineItem, lineItemToLineItemAttribute } from "../utils/lineItemAttributes";
import type { LineItemAttributes } from "../utils/sentAttributes";
import { LineItemUpsertEnum, type WorkObjectEnum } from "../utils/vocabulary";
import {
	type LineItemsAnswer,
	useCreateLineItemMutationDefinition,
	useEditLineItemMutationDefinition,
	useLinesQuery,
} from "./definitions";
import { useLineItemProgressInvoicingScheduleUpdate } from "./useLineItemProgressInvoicingScheduleUpdate";

/** What the line's form holds: prices are text while somebody types them. */
export type LineItemFormValues = Partial<
	Omit<LineItemAttributes, "quantity" | "unitPrice"> & Pick<HeldLineItem, "quantity" | "unitPrice">
>;

interface LineItemUpsert {
	/** The stored line, when one is edited. */
	lineItem?: { id: string } | null;
	lineItemUpsertType: LineItemUpsertEnum;
	workObjectId: string;
	workObjectType: WorkObjectEnum;
}

/** A line that an attempt without an answer has made after all. */
type FoundLine = LineItemsAnswer & { lineItemId?: string };

/** After a lost answer, looks whether the service has a line that wasn't there when the form opened. */
function useFindNewLine(workObjectType: WorkObjectEnum, workObjectId: string, isNew: boolean) {
	const client = useApolloClient();
	const { query, variables } = useLinesQuery(workObjectType, workObjectId);
	const earlier = useRef<Promise<string[] | undefined>>(undefined);
	const fetch = async (fetchPolicy: "cache-first" | "network-only") => {
		const { data } = await client.query({ query, variables, fetchPolicy });
		return data?.[workObjectType];
	};
	// biome-ignore lint/correctness/useExhaustiveDependencies: once, before anything is saved
	useEffect(() => {
		if (!isNew) return;
		earlier.current = fetch("cache-first").then(
			(found) => found?.lineItems.nodes.map(({ id }) => id),
			() => undefined,
		);
	}, []);
	return async ({ name }: LineItemAttributes): Promise<FoundLine | undefined> => {
		const known = await earlier.current;
		if (!known) return undefined;
		const now = await fetch("network-only");
		const made = now?.lineItems.nodes.find(
			(line) => line.name === name && !known.includes(line.id),
		);
		return made && { lineItemId: made.id, data: { userErrors: [], [workObjectType]: now } };
	};
}

/** Saves the form of a line that belongs to a stored work object; rejects as a form's save does. */
export function useLineItemUpsert({
	lineItem,
	lineItemUpsertType,
	workObjectId,
	workObjectType,
}: LineItemUpsert) {
	const { handleOnCompleted } = useLineItemProgressInvoicingScheduleUpdate({ workObjectType });
	const creation = useCreateLineItemMutationDefinition(workObjectType);
	const edition = useEditLineItemMutationDefinition(workObjectType);
	const [create, creating] = useMutation(creation.mutation, { onCompleted: handleOnCompleted });
	const [edit, editing] = useMutation(edition.mutation, { onCompleted: handleOnCompleted });

	const isEdit = lineItemUpsertType === LineItemUpsertEnum.Edit;
	const findNewLine = useFindNewLine(workObjectType, workObjectId, !isEdit);
	const change = (lineItemId: string, attributes: LineItemAttributes) => {
		const variables = edition.variablesFor({
			workObjectId,
			attributes: { ...attributes, lineItemId },
		});
		return apolloFormSubmitPromise(() => edit({ variables }));
	};
	const createOnce = useSaveOnce<LineItemAttributes, FoundLine>({
		save: (attributes) =>
			apolloFormSubmitPromise(() =>
				create({ variables: creation.variablesFor({ workObjectId, attributes }) }),
			),
		findSaved: findNewLine,
		// Another price may have been typed since.
		saveChanges: async (found, { saveToProductsAndServices: _, ...attributes }) =>
			found.lineItemId ? change(found.lineItemId, attributes) : found,
	});

	const handleSubmit = async (values: LineItemFormValues): Promise<LineItemsAnswer> => {
		const { image, ...line } = values;
		const attributes: LineItemAttributes = {
			...lineItemToLineItemAttribute({ ...line, name: values.name || "" }),
			image,
		};
		if (!isEdit) {
			// A picked product is one already.
			const isTypedIn = lineItemUpsertType === LineItemUpsertEnum.Create;
			const saveToProductsAndServices = isTypedIn && Boolean(values.saveToProductsAndServices);
			const answer = await createOnce({ ...attributes, saveToProductsAndServices });
			// The mutations see to the schedule themselves; a line that was only found has had none.
			if (answer.lineItemId) handleOnCompleted(answer);
			return answer;
		}
		if (!lineItem)
			throw new Error("A LineItem is required when upsert-editing an existing LineItem");
		return change(lineItem.id, attributes);
	};
	return {
		handleSubmit,
		loading: creating.loading || editing.loading,
		error: editing.error ?? creating.error,
	};
}
