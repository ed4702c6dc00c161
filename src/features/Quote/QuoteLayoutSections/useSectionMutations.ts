import type { OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { fetchNewest, submitChange } from "@/graphql/submit";
import { useFreshQuote } from "../hooks/useQuoteQuery";
import type { LayoutSections } from "./sectionContent";

type SaveDocument<Input> = TypedDocumentNode<object, { quoteId: string; input: Input }>;
type DeleteDocument = TypedDocumentNode<object, { quoteId: string }>;

export interface SectionDocuments<Input extends OperationVariables> {
	createMutation: SaveDocument<Input>;
	editMutation: SaveDocument<Input>;
	deleteMutation: DeleteDocument;
}

interface SectionChange<Input> {
	/** Whether the quote has the section already, so that it is edited instead of created. */
	isStored: boolean;
	input: Input;
}

/**
 * Saves or deletes one section. Both reject with a `FormSubmitError`. A section is sent as a whole, so `getChange`
 * applies the changes to the quote's current one.
 */
export function useSectionMutations<Input extends OperationVariables>(
	quoteId: string,
	{ createMutation, editMutation, deleteMutation }: SectionDocuments<Input>,
) {
	const fetchQuote = useFreshQuote(quoteId);
	const [createSection] = useMutation(createMutation);
	const [editSection] = useMutation(editMutation);
	const [deleteSection] = useMutation(deleteMutation);

	async function fetchSections(): Promise<LayoutSections> {
		const quote = await fetchNewest(fetchQuote);
		return quote.layoutSections;
	}

	return {
		fetchSections,
		async saveSection(getChange: (sections: LayoutSections) => SectionChange<Input>) {
			const sections = await fetchSections();
			const { isStored, input } = getChange(sections);
			return submitChange(quoteId, isStored ? editSection : createSection, { quoteId, input });
		},
		// Goes through `submitChange` too, so that no earlier save of the section arrives after the deletion.
		deleteSection: () =>
			submitChange(quoteId, () => deleteSection({ variables: { quoteId } }), { input: null }),
	};
}
