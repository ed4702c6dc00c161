import { useApolloClient, useMutation } from "@apollo/client/react";
import { apolloFormSubmitPromise } from "@/graphql/submit";
import { useIdsBefore, useSaveOnce } from "@/hooks/useSaveOnce";
import { type HeldLineItem, lineItemToLineItemAttribute } from "../utils/lineItemAttributes";
import type { LineItemAttributes } from "../utils/sentAttributes";
import { LineItemUpsertEnum, type WorkObjectEnum } from "../utils/vocabulary";
import {
	isLineFrom,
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
	const client = useApolloClient();
	const lines = useLinesQuery(workObjectType, workObjectId);
	const fetchLines = async () => {
		const { data } = await client.query({ ...lines, fetchPolicy: "network-only" });
		return data?.[workObjectType];
	};
	const idsBefore = useIdsBefore(
		async () => (await fetchLines())?.lineItems.nodes.map(({ id }) => id) ?? [],
		!isEdit,
	);
	const change = (lineItemId: string, attributes: Partial<LineItemAttributes>) => {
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
		listBefore: idsBefore,
		async findSaved(sent, _, before) {
			const now = await fetchLines();
			const made = now?.lineItems.nodes.find(
				(line) => !before.includes(line.id) && isLineFrom(sent, line),
			);
			return made && { lineItemId: made.id, data: { userErrors: [], [workObjectType]: now } };
		},
		// Another price may have been typed since.
		saveChanges: async (found, { saveToProductsAndServices: _, ...attributes }) =>
			found.lineItemId ? change(found.lineItemId, attributes) : found,
	});

	/** Of a line that is there only what was `changed` goes out: others correct it as well. */
	const handleSubmit = async (
		values: LineItemFormValues,
		changed: readonly string[] = Object.keys(values),
	): Promise<LineItemsAnswer> => {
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
		const changes = Object.entries(attributes).filter(([name]) => changed.includes(name));
		if (!changes.length) return { data: null };
		// What was cleared is told as such: left out, it would stay.
		return change(
			lineItem.id,
			Object.fromEntries(changes.map(([name, value]) => [name, value ?? null])),
		);
	};
	return {
		handleSubmit,
		loading: creating.loading || editing.loading,
		error: editing.error ?? creating.error,
	};
}
