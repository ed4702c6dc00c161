import { gql, type TypedDocumentNode } from "@apollo/client";
import type {
	AssessmentExistsQuery,
	AssessmentExistsQueryVariables,
	InvoiceExistsQuery,
	InvoiceExistsQueryVariables,
	JobExistsQuery,
	JobExistsQueryVariables,
	QuoteExistsQuery,
	QuoteExistsQueryVariables,
	RequestExistsQuery,
	RequestExistsQueryVariables,
	TaskExistsQuery,
	TaskExistsQueryVariables,
	VisitExistsQuery,
	VisitExistsQueryVariables,
} from "./existence.generated";

const ASSESSMENT_EXISTS: TypedDocumentNode<AssessmentExistsQuery, AssessmentExistsQueryVariables> =
	gql`
	query AssessmentExists($id: EncodedId!) {
		record: assessment(id: $id) {
			id
		}
	}
`;
const INVOICE_EXISTS: TypedDocumentNode<InvoiceExistsQuery, InvoiceExistsQueryVariables> = gql`
	query InvoiceExists($id: EncodedId!) {
		record: invoice(id: $id) {
			id
		}
	}
`;
const JOB_EXISTS: TypedDocumentNode<JobExistsQuery, JobExistsQueryVariables> = gql`
	query JobExists($id: EncodedId!) {
		record: job(id: $id) {
			id
		}
	}
`;
const QUOTE_EXISTS: TypedDocumentNode<QuoteExistsQuery, QuoteExistsQueryVariables> = gql`
	query QuoteExists($id: EncodedId!) {
		record: quote(id: $id) {
			id
		}
	}
`;
const REQUEST_EXISTS: TypedDocumentNode<RequestExistsQuery, RequestExistsQueryVariables> = gql`
	query RequestExists($id: EncodedId!) {
		record: request(id: $id) {
			id
		}
	}
`;
const TASK_EXISTS: TypedDocumentNode<TaskExistsQuery, TaskExistsQueryVariables> = gql`
	query TaskExists($id: EncodedId!) {
		record: task(id: $id) {
			id
		}
	}
`;
const VISIT_EXISTS: TypedDocumentNode<VisitExistsQuery, VisitExistsQueryVariables> = gql`
	query VisitExists($id: EncodedId!) {
		record: visit(id: $id) {
			id
		}
	}
`;

/** The query that checks whether a record still exists, by type. */
export const existenceQueries = {
	Assessment: ASSESSMENT_EXISTS,
	Invoice: INVOICE_EXISTS,
	Job: JOB_EXISTS,
	Quote: QUOTE_EXISTS,
	Request: REQUEST_EXISTS,
	Task: TASK_EXISTS,
	Visit: VISIT_EXISTS,
};
