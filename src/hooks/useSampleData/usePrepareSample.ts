import type { ClientTrackingOrigin } from "@/graphql/enums";
import { useClientLazyQuery } from "@/hooks/useClientQuery";
import { type SampleData, useSampleData } from "./useSampleData";

/** Prepares a sample with the account's owner as the client, and returns a function that fills the form with it. */
export function usePrepareSample(
	trackingOrigin: ClientTrackingOrigin,
	fillForm: (sample: Required<Pick<SampleData, "lineItems">> & SampleData) => unknown,
) {
	const { awaitableFetchClient } = useClientLazyQuery();
	const getSampleData = useSampleData({
		includeClient: true,
		includeLineItems: true,
		trackingOrigin,
	});
	return async () => {
		const sample = await getSampleData();
		if (!sample) return undefined;
		const { client, lineItems = [] } = sample;
		// Caches the client first, so that the form is filled in a single step.
		if (client?.id) await awaitableFetchClient(client.id);
		return () => fillForm({ client, lineItems });
	};
}
