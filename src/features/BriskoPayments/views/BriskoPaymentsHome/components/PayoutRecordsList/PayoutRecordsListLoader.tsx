import { useEffect } from "react";
import { LoadAndError } from "@/components/LoadAndError";
import { recordEvent, VIEWED_PAGE } from "@/utils/analytics";
import { PayoutRecordsList } from "./PayoutRecordsList";
import { usePayoutRecordsQuery } from "./usePayoutRecordsQuery";

export function PayoutRecordsListLoader() {
	const { data, loading, error, refetch } = usePayoutRecordsQuery();
	useEffect(
		() =>
			recordEvent({
				name: VIEWED_PAGE,
				customAttributes: { source: "BPay Home Payouts Record Tab" },
				sendToAmplitude: true,
			}),
		[],
	);
	const records = data?.payoutRecords?.nodes;
	return (
		<>
			<LoadAndError loading={loading && !records} error={error} onRetry={refetch} />
			{records ? <PayoutRecordsList records={records} /> : null}
		</>
	);
}
