import type { ApolloClient, DocumentNode } from "@apollo/client";

/** Before the "?"; what the service signs anew stands behind it. */
const fileOf = (address: string) => address.split("?")[0];

/** The address of the same file in an answer. */
function findAddress(answer: unknown, file: string | undefined): string | undefined {
	if (typeof answer === "string") return fileOf(answer) === file ? answer : undefined;
	if (!answer || typeof answer !== "object") return undefined;
	for (const part of Object.values(answer)) {
		const found = findAddress(part, file);
		if (found) return found;
	}
	return undefined;
}

/** Where the next page of a list begins. */
function findCursor(answer: unknown): string | undefined {
	if (!answer || typeof answer !== "object") return undefined;
	const { hasNextPage, endCursor } = answer as { hasNextPage?: boolean; endCursor?: string };
	if (hasNextPage) return endCursor;
	for (const part of Object.values(answer)) {
		const found = findCursor(part);
		if (found) return found;
	}
	return undefined;
}

const hasPages = ({ definitions }: DocumentNode) =>
	definitions.some(
		(one) =>
			"variableDefinitions" in one &&
			one.variableDefinitions?.some(({ variable }) => variable.name.value === "cursor"),
	);

/**
 * The service signs a picture's address for some time only, and screens stay open for longer. Asks once more for
 * what the open screens show of it, page after page, and leaves their lists as they are.
 */
export async function renewAddress(
	client: ApolloClient,
	address: string,
): Promise<string | undefined> {
	if (!address.startsWith("http")) return undefined;
	const file = fileOf(address);
	const holders = [...client.getObservableQueries("active")].filter((query) =>
		findAddress(query.getCurrentResult().data, file),
	);
	for (const { query, variables } of holders) {
		let cursor: string | undefined;
		do {
			const { data } = await client.query({
				query,
				variables: { ...variables, ...(cursor && { cursor }) },
				fetchPolicy: "no-cache",
			});
			const found = findAddress(data, file);
			if (found) return found;
			cursor = hasPages(query) ? findCursor(data) : undefined;
		} while (cursor);
	}
	return undefined;
}
