import { useRef, useState } from "react";
import { registerRetry, useRetryOnError } from "@/graphql/recovery";
import { useLatest } from "@/utils/useLatest";
import { withTimeout } from "@/utils/withTimeout";
import { type Collection, countRows, replacePart, withLiveNode, withNextPage } from "./joinPages";

type Cursor = string | null | undefined;

/** The variables of the query that differ between pages. */
interface PageRequest {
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

/** The largest page that the service returns. */
const LARGEST_PAGE_SIZE = 100;

/** A request that waits for another one goes on after this time, since that one may have died with its connection. */
const OTHER_REQUEST_TIMEOUT_MS = 5000;
const waitForOtherRequest = <Value>(request: Promise<Value> | undefined) =>
	withTimeout(Promise.resolve(request), OTHER_REQUEST_TIMEOUT_MS).catch(() => undefined);

interface PagedListOptions<Data> {
	/** The list that is shown. */
	list: Collection | null | undefined;
	/** The error of the first page's query. */
	queryError: unknown;
	variablesKey: string;
	getCollectionByPath: (data: Data) => Collection | null | undefined;
	rowsLeave: boolean;
	refetch: () => Promise<unknown>;
	fetchMore: (options: {
		variables: PageRequest;
		updateQuery: (data: object, result: { fetchMoreResult: object }) => object;
	}) => Promise<unknown>;
	onError?: (error: Error) => void;
}

/** Loads the further pages of a list, and updates all of them in place. */
export function usePagedList<Data>({
	list: shownList,
	queryError,
	variablesKey,
	getCollectionByPath,
	rowsLeave,
	refetch,
	fetchMore,
	onError,
}: PagedListOptions<Data>) {
	const pagesRef = useRef<Pages>({ variablesKey });
	if (pagesRef.current.variablesKey !== variablesKey) pagesRef.current = { variablesKey };
	const [failure, setFailure] = useState<PageFailure>();
	/** Rerenders after each request: while the list shows an optimistic change, Apollo doesn't tell that a page is there. */
	const [, setRequestCount] = useState(0);
	const pageError = failure?.pages === pagesRef.current ? failure.error : undefined;
	const onErrorRef = useLatest(onError);

	const refresh = async () => {
		pagesRef.current = { variablesKey };
		setFailure(undefined);
		// The query shows its own error.
		await refetch().catch(() => undefined);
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

	/** Adds the rows of the next page. */
	const addNextPage = (firstCursor: Cursor) =>
		loadPages(async (pages) => {
			pages.cursors ??= [];
			const { cursors } = pages;
			/** Whether the search has met the listed rows, so that none is missing between them and the next page. */
			let hasMetListedRows = !rowsLeave;
			let request: PageRequest | undefined = { cursor: firstCursor };
			while (request) {
				const { cursor }: PageRequest = request;
				request = await fetchPage(pages, { cursor }, (list, page) => {
					const longerList = withNextPage(list, page);
					const addedRows = countRows(longerList) - countRows(list);
					if (!cursor || addedRows < countRows(page)) hasMetListedRows = true;
					if (!hasMetListedRows) {
						// Searches from the page before.
						cursors.pop();
						return { list, nextRequest: { cursor: cursors.at(-1) } };
					}
					if (addedRows > 0) {
						cursors.push(cursor);
						return { list: longerList };
					}
					const { hasNextPage, endCursor } = page.pageInfo ?? {};
					const canSearchOn = rowsLeave && hasNextPage && endCursor;
					return {
						list: longerList,
						nextRequest: canSearchOn ? { cursor: endCursor } : undefined,
					};
				});
			}
		});

	/** Fetches as many rows as are listed, and then replaces them all at once, since some may have left or moved. */
	const replaceRows = async (): Promise<Collection["pageInfo"]> => {
		let listEnd: Collection["pageInfo"];
		await loadPages(async (pages) => {
			pages.liveNodes = [];
			const cursors: Cursor[] = [];
			let newList: Collection | undefined;
			let request: PageRequest | undefined = { cursor: undefined };
			// Few requests, since what changes between two of them may be missed.
			if (pages.cursors) request.first = LARGEST_PAGE_SIZE;
			while (request) {
				const { cursor, first }: PageRequest = request;
				request = await fetchPage(pages, request, (list, page) => {
					if (cursor) cursors.push(cursor);
					newList = newList ? withNextPage(newList, page) : page;
					const { hasNextPage, endCursor } = page.pageInfo ?? {};
					if (hasNextPage && endCursor && countRows(newList) < countRows(list))
						return { list, nextRequest: { cursor: endCursor, first: LARGEST_PAGE_SIZE } };
					listEnd = page.pageInfo;
					if (first) pages.cursors = cursors;
					const liveNodes = pages.liveNodes ?? [];
					return { list: liveNodes.reduce(withLiveNode, newList) };
				});
			}
		});
		return listEnd;
	};

	const nextPage = async () => {
		const pages = pagesRef.current;
		// Waits for an update, since the list component requests its next page only once.
		const updatedEnd = await waitForOtherRequest(pages.updateRequest);
		const listEnd = updatedEnd ?? shownList?.pageInfo;
		if (!listEnd?.hasNextPage || pages !== pagesRef.current) return;
		const cursor = rowsLeave ? pages.cursors?.at(-1) : listEnd.endCursor;
		pages.nextPageRequest ??= addNextPage(cursor).finally(() => {
			pages.nextPageRequest = undefined;
		});
		await pages.nextPageRequest;
	};

	// Retries here, since the list component requests its next page only once.
	useRetryOnError(pageError, async () => {
		const error = await failure?.retry();
		if (error) throw error;
	});

	/** Updates the list and keeps its length, so that the scroll position stays. */
	const refreshInPlace = async () => {
		const pages = pagesRef.current;
		await waitForOtherRequest(pages.nextPageRequest);
		if (pages !== pagesRef.current) return;
		if (queryError || !countRows(shownList)) return refresh();
		// Fetches again, even if an earlier update still waits for its result: the latest one ends both.
		const updateRequest = replaceRows();
		pages.updateRequest = updateRequest;
		await updateRequest;
		if (pages.updateRequest === updateRequest) pages.updateRequest = undefined;
	};

	const { isLoading, updateRequest } = pagesRef.current;
	return {
		pageError,
		/** The next page is loading, and not an update in place. */
		isLoadingNextPage: Boolean(isLoading) && !updateRequest,
		refresh,
		refreshInPlace,
		nextPage,
		/** A live row has been added to the list. An update in place that is running keeps it. */
		rememberLiveNode: (node: { id?: unknown }) => {
			pagesRef.current.liveNodes?.push(node);
		},
	};
}
