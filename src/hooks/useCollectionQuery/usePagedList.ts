import { withTimeout } from "@/utils/withTimeout";
import { type Collection, countRows, withLiveNode, withNextPage } from "./joinPages";
import {
	type Cursor,
	type PageRequest,
	type PageRequestOptions,
	usePageRequests,
} from "./usePageRequests";

/** The largest page that the service returns. */
const LARGEST_PAGE_SIZE = 100;

/** A request that waits for another one goes on after this time, since that one may have died with its connection. */
const OTHER_REQUEST_TIMEOUT_MS = 5000;
const waitForOtherRequest = <Value>(request: Promise<Value> | undefined) =>
	withTimeout(Promise.resolve(request), OTHER_REQUEST_TIMEOUT_MS).catch(() => undefined);

interface PagedListOptions<Data> extends PageRequestOptions<Data> {
	/** The list that is shown. */
	list: Collection | null | undefined;
	/** The error of the first page's query. */
	queryError: unknown;
	rowsLeave: boolean;
	refetch: () => Promise<unknown>;
}

/** Loads the further pages of a list, and updates all of them in place. */
export function usePagedList<Data>({
	list: shownList,
	queryError,
	rowsLeave,
	refetch,
	...requestOptions
}: PagedListOptions<Data>) {
	const { pagesRef, pageError, startAnew, loadPages, fetchPage } = usePageRequests(requestOptions);

	const refresh = async () => {
		startAnew();
		// The query shows its own error.
		await refetch().catch(() => undefined);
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
