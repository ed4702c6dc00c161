import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useState } from "react";
import { useIntl } from "react-intl";
import { LoadAndError, LocalErrorProvider } from "@/components/LoadAndError";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useRefetchOnFocus } from "@/hooks/useRefetchOnFocus";
import { commonMessages } from "@/intl";
import { type ParamsOf, useParams } from "@/navigation/routes";
import { useUserContext } from "@/providers/User";
import { EmptyState } from "@/tessaline";
import { withTimeout } from "@/utils/withTimeout";
import { useBriskoLogging } from "../../hooks";
import { useGetCollectPaymentData } from "../../hooks/useGetCollectPaymentData";
import { PATIENCE } from "../../hooks/useTodaysBalance";
import { PayableWorkObjectTypes } from "../../utils";
import { CollectPaymentView } from "./CollectPaymentView";
import { messages } from "./messages";

type Params = NonNullable<ParamsOf<"CollectPayment">>;
type PaidFor = Params & Required<Pick<Params, "workObjectId" | "workObjectType" | "clientId">>;

const payable: readonly (string | undefined)[] = Object.values(PayableWorkObjectTypes);
const isPaidFor = (params: Params): params is PaidFor =>
	Boolean(params.workObjectId && params.clientId) && payable.includes(params.workObjectType);

const scopeContext = { component: "loader", isCollectPaymentsRefreshMobile: true };

/** Preloads the last screens, so that they open even if the connection breaks during the charge. */
const fetchEnds = () =>
	Promise.all([import("../PaymentOutcomeView"), import("../PaymentConfirmationView")]);

/** Loads the balance and the client's payment methods. */
export function CollectPaymentViewLoader() {
	useEffect(() => void fetchEnds().catch(() => undefined), []);
	const params = useParams("CollectPayment");
	const { formatMessage } = useIntl();
	return (
		<>
			<NavigationHeader title={formatMessage(messages.title)} showBriskoAiIcon={false} />
			{isPaidFor(params) ? (
				<LocalErrorProvider>
					<Data {...params} />
				</LocalErrorProvider>
			) : (
				<Problem
					message="invalidRouteParamsError"
					details={{
						action: "load_collect_payment_view",
						clientId: params.clientId,
						workObjectId: params.workObjectId,
						workObjectType: params.workObjectType,
					}}
				/>
			)}
		</>
	);
}

function Data({ quoteStatus, sessionId = "", isClientNew, ...paidFor }: PaidFor) {
	const { formatMessage } = useIntl();
	const { user } = useUserContext();
	const { collectPaymentData, isGone, loading, error, refetch } = useGetCollectPaymentData(paidFor);
	// When the user comes back to this screen, the balance may have changed.
	const [isStale, setIsStale] = useState(false);
	useFocusEffect(useCallback(() => () => setIsStale(true), []));
	useRefetchOnFocus({
		hasResult: !loading || isStale,
		// On a bad line the user can go on: the charge checks the balance itself.
		refetch: () => withTimeout(refetch(), PATIENCE).finally(() => setIsStale(false)),
	});
	if (loading) return <LoadAndError loading />;
	const action = "load_payment_data";
	if (error)
		return (
			<Problem
				message="collectPaymentDataError"
				details={{ action, error: error.message }}
				onRetry={() => void refetch().catch(() => undefined)}
			/>
		);
	if (isGone) return <EmptyState icon="alert" title={formatMessage(commonMessages.recordGone)} />;
	const { paymentAmount, clientName, workObjectNumber, workObjectId, clientId } =
		collectPaymentData;
	const missing = Object.entries({
		paymentAmount: Number.isFinite(paymentAmount),
		clientName,
		workObjectNumber,
	}).flatMap(([name, isThere]) => (isThere ? [] : [name]));
	if (missing.length)
		return (
			<Problem
				message="invalidPaymentData"
				details={{ action, workObjectId, clientId, missing: missing.join(", ") }}
			/>
		);
	return (
		<CollectPaymentView
			collectPaymentData={{ ...collectPaymentData, isClientNew }}
			isStale={isStale}
			quoteStatus={quoteStatus}
			sessionId={sessionId}
			isAdmin={user?.admin ?? false}
		/>
	);
}

interface ProblemProps {
	message: "invalidRouteParamsError" | "invalidPaymentData" | "collectPaymentDataError";
	/** For the log: names what is missing, without any of the client's data. */
	details: Record<string, string | undefined>;
	onRetry?: () => void;
}

function Problem({ message, details, onRetry }: ProblemProps) {
	const { formatMessage } = useIntl();
	const { recordErrorLog } = useBriskoLogging({ scope: "CollectPaymentView", scopeContext });
	// biome-ignore lint/correctness/useExhaustiveDependencies: logs each problem once
	useEffect(() => recordErrorLog(messages[message].defaultMessage, details), [message]);
	return (
		<EmptyState
			icon="alert"
			title={formatMessage(messages.unableToLoadPaymentInfo)}
			description={formatMessage(messages.tryAgainOrContactSupport)}
			primaryAction={onRetry && { label: formatMessage(commonMessages.tryAgain), onPress: onRetry }}
		/>
	);
}
