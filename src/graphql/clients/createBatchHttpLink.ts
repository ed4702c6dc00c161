import { BaseBatchHttpLink } from "@apollo/client/link/batch-http";
import { transportOptions, withTimeLimit } from "../links";

/** Sends up to four operations in one request, if they start within 50 ms and have the same headers. */
export const createBatchHttpLink = (uri: string) =>
	withTimeLimit(
		new BaseBatchHttpLink({ ...transportOptions, uri, batchMax: 4, batchInterval: 50 }),
	);
