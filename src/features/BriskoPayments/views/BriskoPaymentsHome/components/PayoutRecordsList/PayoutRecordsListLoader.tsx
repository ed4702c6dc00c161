import { useEffect } from "react";
import { LoadAndError } from "@/components/LoadAndError";
import { useRefetchOnFocus } from "@/hooks/useRefetchOnFocus";
import { recordEvent, VIEWED_PAGE } from "@/utils/analytics";
import { PayoutRecordsList } from "./PayoutRecordsList";
import { usePayoutRecordsQuery } from "./usePayoutRecordsQuery";

interface Props {
	/** The screen already shows a loading error, and retries this list too. */
	isErrorShownAbove: boolean;
}

export function PayoutRecordsListLoader({ isErrorShownAbove }: Props) {
	const { data, loading, error, refetch } = usePayoutRecordsQuery();
	useRefetchOnFocus({ refetch, hasResult: !loading });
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
			<LoadAndError
				loading={loading && !records}
				error={isErrorShownAbove ? undefined : error}
				onRetry={refetch}
			/>
			{records ? <PayoutRecordsList records={records} /> : null}
		</>
	);
}
