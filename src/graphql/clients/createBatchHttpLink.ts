import { BaseBatchHttpLink } from "@apollo/client/link/batch-http";
import { transportOptions, withTimeLimit } from "../links";

/** Up to four operations that come within 50 ms share a request, if their headers are the same. */
export const createBatchHttpLink = (uri: string) =>
	withTimeLimit(
		new BaseBatchHttpLink({ ...transportOptions, uri, batchMax: 4, batchInterval: 50 }),
	);
