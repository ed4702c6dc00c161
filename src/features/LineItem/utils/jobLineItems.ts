import { gql } from "@apollo/client";
import { useMutation } from "@apollo/client/react";
import { JobLineItemsFragment } from "@/graphql/documents";
import { apolloFormSubmitPromise, submitChange } from "@/graphql/submit";
import { selectAcceptedAttributes } from "./acceptedAttributes";
import { ComparedLineFragment } from "./comparedLine";
import type {
	JobCreateLineItemsDocument,
	JobCreateLineItemsMutation,
	JobEditLineItemsDocument,
	JobEditLineItemsMutation,
} from "./jobLineItems.generated";
import { type LocalLineItem, lineItemToLineItemAttribute } from "./lineItemAttributes";
import { WorkObjectEnum } from "./vocabulary";

/** The fields of a job that change with its line items. */
const JobAfterLineItemsFragment = gql`
	fragment JobAfterLineItems on Job {
		...JobLineItems
		total
		progressInvoicingSchedule {
			id
		}
	}
	${JobLineItemsFragment}
`;

export const JOB_CREATE_LINE_ITEM: JobCreateLineItemsDocument = gql`
	mutation JobCreateLineItems(
		$jobId: EncodedId!
		$input: JobCreateLineItemsInput!
		$canViewPricing: Boolean = true
	) {
		data: jobCreateLineItems(input: $input, jobId: $jobId) {
			createdLineItems {
				id
				name
				description
			}
			job {
				...JobAfterLineItems
			}
			userErrors {
				path
				message
			}
		}
	}
	${JobAfterLineItemsFragment}
`;

export const JOB_EDIT_LINE_ITEM: JobEditLineItemsDocument = gql`
	mutation JobEditLineItems(
		$jobId: EncodedId!
		$input: JobEditLineItemsInput!
		$canViewPricing: Boolean = true
	) {
		data: jobEditLineItems(jobId: $jobId, input: $input) {
			modifiedLineItems {
				id
				name
				description
				quantity
				unitPrice
			}
			job {
				...JobAfterLineItems
			}
			userErrors {
				path
				message
			}
		}
	}
	${JobAfterLineItemsFragment}
`;

export const JOB_DELETE_LINE_ITEMS = gql`
	mutation JobDeleteLineItems(
		$jobId: EncodedId!
		$input: DeleteLineItemsInput!
		$canViewPricing: Boolean = true
	) {
		data: jobDeleteLineItems(jobId: $jobId, input: $input) {
			job {
				...JobAfterLineItems
			}
			userErrors {
				path
				message
			}
		}
	}
	${JobAfterLineItemsFragment}
`;

/** What the mutations return, to check after a lost response. */
export const JOB_LINES = gql`
	query JobLines($id: EncodedId!, $canViewPricing: Boolean = true) {
		job(id: $id) {
			...JobAfterLineItems
			allLines: lineItems @whole {
				nodes {
					...ComparedLine
				}
			}
		}
	}
	${ComparedLineFragment}
	${JobAfterLineItemsFragment}
`;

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

/** An optimistic response needs all selected fields. */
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
