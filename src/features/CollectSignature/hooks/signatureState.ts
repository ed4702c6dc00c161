import type { TypedDocumentNode } from "@apollo/client";
import { CollectSignatureObjects } from "@/navigation/routes";
import {
	INVOICE_SIGNATURE_ADD,
	INVOICE_SIGNATURES,
	JOB_SIGNATURE_ADD,
	JOB_SIGNATURES,
	QUOTE_SIGNATURE,
	QUOTE_SIGNATURE_ADD,
} from "./documents";

interface Signature {
	id: string;
	imageUrl: string;
}

/** The fields of a job, a quote or an invoice that concern its signatures. */
interface SignedRecord {
	/** A job's. */
	total?: number | null;
	/** A quote's. */
	amounts?: { total: number };
	/** Those of a job or an invoice. */
	signatures?: { nodes: readonly Signature[] };
	/** A quote's. */
	signature?: Signature | null;
}

export interface SignatureState {
	signatures: readonly Signature[];
	/** The record's total, if it was requested. */
	cost: number | undefined;
}

export function getSignatureState(record: SignedRecord | null | undefined): SignatureState {
	const quoteSignatures = record?.signature ? [record.signature] : [];
	return {
		signatures: record?.signatures?.nodes ?? quoteSignatures,
		cost: record?.amounts?.total ?? record?.total ?? undefined,
	};
}

type Variables = { objectId: string; hasAmount: boolean };

interface SignatureDocuments {
	query: TypedDocumentNode<{ record: SignedRecord | null }, Variables>;
	addMutation: TypedDocumentNode<
		{ data: { data: SignedRecord | null } },
		Variables & { signature: string }
	>;
}

export const signatureDocuments: Record<CollectSignatureObjects, SignatureDocuments> = {
	[CollectSignatureObjects.JOB]: { query: JOB_SIGNATURES, addMutation: JOB_SIGNATURE_ADD },
	[CollectSignatureObjects.QUOTE]: { query: QUOTE_SIGNATURE, addMutation: QUOTE_SIGNATURE_ADD },
	// These two have no variable `hasAmount`, since an invoice is signed without its amount.
	[CollectSignatureObjects.INVOICE]: {
		query: INVOICE_SIGNATURES,
		addMutation: INVOICE_SIGNATURE_ADD,
	},
};
