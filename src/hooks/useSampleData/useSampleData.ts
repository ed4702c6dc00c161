import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import { useIntl } from "react-intl";
import type { ClientTrackingOrigin } from "@/graphql/enums";
import { SAMPLE_DATA_QUERY } from "./documents";
import {
	convertProductsToLineItems,
	getDefaultLineItems,
	type SampleLineItem,
	type SampleProduct,
} from "./sampleLineItems";
import { type SampleClient, useSampleClient } from "./useSampleClient";

interface SampleDataOptions {
	includeClient: boolean;
	includeLineItems: boolean;
	/** The form for which the client is created. */
	trackingOrigin: ClientTrackingOrigin;
}

export interface SampleData {
	client?: SampleClient;
	/** The account's first products, then three that every account gets. */
	lineItems?: SampleLineItem[];
}

export function useSampleLineItems() {
	const { formatMessage } = useIntl();
	return useCallback(
		(products: readonly SampleProduct[]) => [
			...convertProductsToLineItems(products),
			...getDefaultLineItems(formatMessage),
		],
		[formatMessage],
	);
}

/** Sample data for a form, so that users can try it with themselves as the client. */
export function useSampleData({
	includeClient,
	includeLineItems,
	trackingOrigin,
}: SampleDataOptions) {
	const apollo = useApolloClient();
	const fetchSampleClient = useSampleClient();
	const formatLineItemsWithDefaults = useSampleLineItems();
	return useCallback(async (): Promise<SampleData | undefined> => {
		const { data } = await apollo.query({
			query: SAMPLE_DATA_QUERY,
			variables: { includeLineItems },
			fetchPolicy: "cache-first",
		});
		if (!data?.account.accountOwner) return undefined;
		const sample: SampleData = {};
		if (includeClient) {
			sample.client = await fetchSampleClient({ accountInfo: data.account, trackingOrigin });
		}
		if (includeLineItems) {
			sample.lineItems = formatLineItemsWithDefaults(data.products?.nodes ?? []);
		}
		return sample;
	}, [
		apollo,
		includeClient,
		includeLineItems,
		trackingOrigin,
		fetchSampleClient,
		formatLineItemsWithDefaults,
	]);
}
