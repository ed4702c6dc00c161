import { useEffect } from "react";
import { ScrollView, View } from "react-native";
import { useSystemBarPadding } from "@/components/BottomTabs";
import { LoadAndError } from "@/components/LoadAndError";
import { NavigationHeader } from "@/components/NavigationHeader";
import { showRefunds } from "@/features/Payment";
import { refreshControl, usePullToRefresh } from "@/hooks/usePullToRefresh";
import { useRecordScreen } from "@/hooks/useRecordScreen";
import { useParams } from "@/navigation/routes";
import { buildThemedStyles } from "@/tessaline";
import { recordEvent, VIEWED_PAGE } from "@/utils/analytics";
import { PaymentDetailsACHDetails, PaymentDetailsCardDetails } from "./MethodDetails";
import { PaymentDetailsHeader, PaymentPendingBanner } from "./PaymentDetailsHeader";
import { PaymentDetailsRefunds } from "./PaymentDetailsRefunds";
import { PaymentDetailsTransaction } from "./PaymentDetailsTransaction";
import { type PaymentRecord, usePaymentRecordQuery } from "./usePaymentRecordQuery";

/** The receipt of one payment. */
export function PaymentDetailsViewLoader() {
	const { balanceAdjustmentId, sessionId, route } = useParams("PaymentDetails");
	const query = usePaymentRecordQuery(balanceAdjustmentId);
	const view = useRecordScreen({
		id: balanceAdjustmentId,
		record: query.data?.paymentRecord,
		...query,
	});
	useEffect(() => {
		recordEvent({
			name: VIEWED_PAGE,
			customAttributes: { source: "PAYMENT_DETAILS" },
			sendToAmplitude: true,
		});
	}, []);
	return (
		<>
			<NavigationHeader showBriskoAiIcon={false} />
			<LoadAndError loading={view.isLoading} {...view.problem} />
			{view.record ? (
				<PaymentDetailsView
					paymentRecordData={view.record}
					refetch={view.refetch}
					paymentAttemptSessionId={sessionId}
					sourceRoute={route}
				/>
			) : null}
		</>
	);
}

interface PaymentDetailsViewProps {
	paymentRecordData: PaymentRecord;
	refetch: () => Promise<unknown>;
	paymentAttemptSessionId?: string;
	sourceRoute?: string;
}

function PaymentDetailsView({
	paymentRecordData: record,
	refetch,
	...sourceProps
}: PaymentDetailsViewProps) {
	const styles = useStyles();
	const paddingBottom = useSystemBarPadding();
	const pullToRefresh = usePullToRefresh(refetch);
	const refunds = record.refunds?.nodes ?? [];
	return (
		<ScrollView
			contentContainerStyle={{ paddingBottom }}
			refreshControl={refreshControl(pullToRefresh)}
		>
			<PaymentPendingBanner transactionStatus={record.transactionStatus} />
			<View style={styles.bands}>
				<PaymentDetailsHeader paymentRecordData={record} {...sourceProps} />
				{showRefunds(refunds, record.transactionStatus) ? (
					<PaymentDetailsRefunds refunds={refunds} />
				) : null}
				<PaymentDetailsTransaction paymentRecordData={record} />
				{record.__typename === "BriskoPaymentsCreditCardPaymentRecord" ? (
					<PaymentDetailsCardDetails paymentRecordData={record} />
				) : null}
				{record.__typename === "BriskoPaymentsACHPaymentRecord" ? (
					<PaymentDetailsACHDetails paymentRecordData={record} />
				) : null}
			</View>
		</ScrollView>
	);
}

const useStyles = buildThemedStyles((tokens) => ({ bands: { gap: tokens["space-small"] } }));
