import { gql } from "@apollo/client";
import type { JobExistsDocument } from "./existence.generated";

/** The results of all these queries have the same type. */
type ExistenceQuery = JobExistsDocument;

const ASSESSMENT_EXISTS: ExistenceQuery = gql`
	query AssessmentExists($id: EncodedId!) {
		record: assessment(id: $id) {
			id
		}
	}
`;
const INVOICE_EXISTS: ExistenceQuery = gql`
	query InvoiceExists($id: EncodedId!) {
		record: invoice(id: $id) {
			id
		}
	}
`;
const JOB_EXISTS: ExistenceQuery = gql`
	query JobExists($id: EncodedId!) {
		record: job(id: $id) {
			id
		}
	}
`;
const QUOTE_EXISTS: ExistenceQuery = gql`
	query QuoteExists($id: EncodedId!) {
		record: quote(id: $id) {
			id
		}
	}
`;
const REQUEST_EXISTS: ExistenceQuery = gql`
	query RequestExists($id: EncodedId!) {
		record: request(id: $id) {
			id
		}
	}
`;
const TASK_EXISTS: ExistenceQuery = gql`
	query TaskExists($id: EncodedId!) {
		record: task(id: $id) {
			id
		}
	}
`;
const VISIT_EXISTS: ExistenceQuery = gql`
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
