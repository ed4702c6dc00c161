import { useRef, useState } from "react";
import { registerRetry, useRetryOnError } from "@/graphql/recovery";
import { useLatest } from "@/utils/useLatest";
import { type Collection, replacePart } from "./joinPages";

export type Cursor = string | null | undefined;

/** The variables of the query that differ between pages. */
export interface PageRequest {
	cursor: Cursor;
	/** The size of the page, if not the usual one. */
	first?: number;
}

/** The pages of one list. A refresh and other variables begin a new one, and results for the former are then outdated. */
interface Pages {
	variablesKey: string;
	/** Where the further pages begin. Undefined until one was requested. */
	cursors?: Cursor[];
	/** Loads the next page, while it runs. */
	nextPageRequest?: Promise<unknown>;
	/** An update in place, while it runs. Resolves with where the new list ends. */
	updateRequest?: Promise<Collection["pageInfo"]>;
	isLoading?: boolean;
	/** The live rows since the last update in place began. Its result may lack them. */
	liveNodes?: { id?: unknown }[];
}

interface PageFailure {
	error: Error;
	pages: Pages;
	retry: () => Promise<unknown>;
}

export interface PageRequestOptions<Data> {
	variablesKey: string;
	getCollectionByPath: (data: Data) => Collection | null | undefined;
	fetchMore: (options: {
		variables: PageRequest;
		updateQuery: (data: object, result: { fetchMoreResult: object }) => object;
	}) => Promise<unknown>;
	onError?: (error: Error) => void;
}

/** Requests pages of a list, and remembers what is loading and what has failed. */
export function usePageRequests<Data>({
	variablesKey,
	getCollectionByPath,
	fetchMore,
	onError,
}: PageRequestOptions<Data>) {
	const pagesRef = useRef<Pages>({ variablesKey });
	if (pagesRef.current.variablesKey !== variablesKey) pagesRef.current = { variablesKey };
	const [failure, setFailure] = useState<PageFailure>();
	/** Rerenders after each request: while the list shows an optimistic change, Apollo doesn't tell that a page is there. */
	const [, setRequestCount] = useState(0);
	const pageError = failure?.pages === pagesRef.current ? failure.error : undefined;
	const onErrorRef = useLatest(onError);

	/** Results of earlier requests are outdated from now on. */
	const startAnew = () => {
		pagesRef.current = { variablesKey };
		setFailure(undefined);
	};

	/** Runs requests for pages. Resolves with the error, if any, which is shown until a retry succeeds. */
	const loadPages = async (run: (pages: Pages) => Promise<void>): Promise<unknown> => {
		const pages = pagesRef.current;
		pages.isLoading = true;
		try {
			await run(pages);
			if (pages === pagesRef.current) setFailure(undefined);
		} catch (reason) {
			if (pages !== pagesRef.current) return;
			const error = reason as Error;
			const retry = () => loadPages(run);
			registerRetry(error, retry);
			setFailure({ error, pages, retry });
			onErrorRef.current?.(error);
			return error;
		} finally {
			pages.isLoading = false;
			setRequestCount((count) => count + 1);
		}
	};

	/** Fetches one page. `addPage` returns the list to show from now on, and which page to fetch next, if any. */
	const fetchPage = async (
		pages: Pages,
		request: PageRequest,
		addPage: (
			list: Collection,
			page: Collection,
		) => { list: Collection; nextRequest?: PageRequest },
	): Promise<PageRequest | undefined> => {
		let nextRequest: PageRequest | undefined;
		await fetchMore({
			variables: request,
			updateQuery(data, { fetchMoreResult }) {
				const list = getCollectionByPath(data as Data);
				const page = getCollectionByPath(fetchMoreResult as Data);
				if (pages !== pagesRef.current || !list || !page) return data;
				const result = addPage(list, page);
				nextRequest = result.nextRequest;
				return replacePart(data, list, result.list);
			},
		});
		return nextRequest;
	};

	// Retries here, since the list component requests its next page only once.
	useRetryOnError(pageError, async () => {
		const error = await failure?.retry();
		if (error) throw error;
	});

	return { pagesRef, pageError, startAnew, loadPages, fetchPage };
}
