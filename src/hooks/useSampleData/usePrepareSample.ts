import type { ClientTrackingOrigin } from "@/graphql/enums";
import { useClientLazyQuery } from "@/hooks/useClientQuery";
import { type SampleData, useSampleData } from "./useSampleData";

/** Makes a sample for the owner ready, and answers what writes it into the form. */
export function usePrepareSample(
	trackingOrigin: ClientTrackingOrigin,
	write: (sample: Required<Pick<SampleData, "lineItems">> & SampleData) => unknown,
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
		// Then the phone has him, and the form gets him in one go with the rest.
		if (client?.id) await awaitableFetchClient(client.id);
		return () => write({ client, lineItems });
	};
}
