import type { Domain } from "../../core/types";

export const mutation: Domain["mutation"] = {
	sendFeatureHighlightEmail: () => ({ userErrors: [] }),
};
