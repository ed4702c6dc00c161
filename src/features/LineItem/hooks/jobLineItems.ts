import { useMutation } from "@apollo/client/react";
import { apolloFormSubmitPromise, submitChange } from "@/graphql/submit";
import { selectAcceptedAttributes } from "../utils/acceptedAttributes";
import { type LocalLineItem, lineItemToLineItemAttribute } from "../utils/lineItemAttributes";
import { WorkObjectEnum } from "../utils/vocabulary";
import { JOB_CREATE_LINE_ITEM, JOB_EDIT_LINE_ITEM } from "./jobDocuments";
import type {
	JobCreateLineItemsMutation,
	JobEditLineItemsMutation,
} from "./jobDocuments.generated";

type JobLineItemAttributes = ReturnType<typeof lineItemToLineItemAttribute<LocalLineItem>>;

/** Adds several line items to a job at once. */
export function useJobLineItemCreate(jobId: string) {
	const [create, { loading, error }] = useMutation(JOB_CREATE_LINE_ITEM);
	const createLineItems = (items: readonly LocalLineItem[]) => {
		const lineItems = items.map((item) =>
			selectAcceptedAttributes(WorkObjectEnum.Job, "create", lineItemToLineItemAttribute(item)),
		);
		return create({ variables: { jobId, input: { lineItems } } });
	};
	return { createLineItems, loading, error };
}

interface JobLineItemUpsert {
	/** The saved line item, if one is edited. */
	lineItem?: LocalLineItem & { id: string };
	isCreate: boolean;
	jobId: string;
}

/**
 * An optimistic response needs all selected fields. The responses below are asserted to be complete, since TypeScript
 * doesn't see that these fill the gaps.
 */
const emptyFields: Partial<LocalLineItem> = { description: null, quantity: null, unitPrice: null };

/** Saves the form of a job's line item, with an optimistic update. */
export function useJobLineItemUpsert({ lineItem, isCreate, jobId }: JobLineItemUpsert) {
	const [create, createState] = useMutation(JOB_CREATE_LINE_ITEM);
	const [edit, editState] = useMutation(JOB_EDIT_LINE_ITEM);
	const lineItemId = lineItem?.id ?? "";

	const getOptimisticLineItem = (attributes: JobLineItemAttributes, id: string) => ({
		...emptyFields,
		...lineItem,
		...attributes,
		id,
		__typename: "JobLineItem" as const,
	});

	function createLineItem(attributes: JobLineItemAttributes) {
		const optimisticResponse = {
			data: {
				__typename: "JobCreateLineItemsPayload",
				createdLineItems: [getOptimisticLineItem(attributes, `temp-id-${attributes.name}`)],
				job: null,
				userErrors: [],
			},
		} as JobCreateLineItemsMutation;
		const variables = { jobId, input: { lineItems: [attributes] } };
		return apolloFormSubmitPromise(() => create({ variables, optimisticResponse }));
	}

	function editLineItem(attributes: JobLineItemAttributes) {
		const optimisticResponse = {
			data: {
				__typename: "LineItemEditPayload",
				modifiedLineItems: [getOptimisticLineItem(attributes, lineItemId)],
				job: null,
				userErrors: [],
			},
		} as JobEditLineItemsMutation;
		const variables = { jobId, input: { lineItems: [{ ...attributes, lineItemId }] } };
		return submitChange(
			lineItemId,
			(options) => edit({ ...options, optimisticResponse }),
			variables,
		);
	}

	const handleSubmit = (
		attributes: JobLineItemAttributes,
	): Promise<JobCreateLineItemsMutation | JobEditLineItemsMutation> =>
		isCreate ? createLineItem(attributes) : editLineItem(attributes);
	return {
		handleSubmit,
		loading: createState.loading || editState.loading,
		error: editState.error ?? createState.error,
	};
}
