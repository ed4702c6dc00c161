import type { ApolloClient, DocumentNode } from "@apollo/client";

/** The URL without its signature, which comes after the "?". */
const fileOf = (address: string) => address.split("?")[0];

/** Finds the URL of the same file in a result. */
function findAddress(answer: unknown, file: string | undefined): string | undefined {
	if (typeof answer === "string") return fileOf(answer) === file ? answer : undefined;
	if (!answer || typeof answer !== "object") return undefined;
	for (const part of Object.values(answer)) {
		const found = findAddress(part, file);
		if (found) return found;
	}
	return undefined;
}

/** The cursor for the next page of a list. */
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
 * Gets a new URL for a picture, since the service's signatures expire while screens stay open. Repeats the
 * queries of open screens that contain it, page by page, without changing their lists.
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
