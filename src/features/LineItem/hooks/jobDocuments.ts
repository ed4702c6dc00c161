import { gql } from "@apollo/client";
import { JobLineItemsFragment } from "@/graphql/documents";
import { ComparedLineFragment } from "../utils/comparedLine";
import type {
	JobCreateLineItemsDocument,
	JobEditLineItemsDocument,
} from "./jobDocuments.generated";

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
