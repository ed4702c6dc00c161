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
import { BALANCE_TIMEOUT_MS } from "../../hooks/useBalanceUpdate";
import { useGetCollectPaymentData } from "../../hooks/useGetCollectPaymentData";
import { PayableWorkObjectTypes } from "../../utils";
import { CollectPaymentView } from "./CollectPaymentView";
import { messages } from "./messages";

type Params = NonNullable<ParamsOf<"CollectPayment">>;
type RequiredParams = Params &
	Required<Pick<Params, "workObjectId" | "workObjectType" | "clientId">>;

const PAYABLE_TYPES: readonly (string | undefined)[] = Object.values(PayableWorkObjectTypes);
const hasRequiredParams = (params: Params): params is RequiredParams =>
	Boolean(params.workObjectId && params.clientId) && PAYABLE_TYPES.includes(params.workObjectType);

const scopeContext = { component: "loader", isCollectPaymentsRefreshMobile: true };

/** Preloads the last screens, so that they open even if the connection breaks during the charge. */
function preloadOutcomeScreens(): void {
	import("../PaymentOutcomeView").catch(() => undefined);
	import("../PaymentConfirmationView").catch(() => undefined);
}

/** Loads the balance and the client's payment methods. */
export function CollectPaymentViewLoader() {
	useEffect(preloadOutcomeScreens, []);
	const params = useParams("CollectPayment");
	const { formatMessage } = useIntl();
	return (
		<>
			<NavigationHeader title={formatMessage(messages.title)} showBriskoAiIcon={false} />
			{hasRequiredParams(params) ? (
				<LocalErrorProvider>
					<CollectPaymentContent {...params} />
				</LocalErrorProvider>
			) : (
				<LoadingProblem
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

function CollectPaymentContent({
	quoteStatus,
	sessionId = "",
	isClientNew,
	...workObject
}: RequiredParams) {
	const { formatMessage } = useIntl();
	const { user } = useUserContext();
	const { collectPaymentData, isDeleted, loading, error, refetch } =
		useGetCollectPaymentData(workObject);
	// When the user comes back to this screen, the balance may have changed.
	const [isStale, setIsStale] = useState(false);
	useFocusEffect(useCallback(() => () => setIsStale(true), []));
	useRefetchOnFocus({
		hasResult: !loading || isStale,
		// On a bad line the user can go on: the charge checks the balance itself.
		refetch: () => withTimeout(refetch(), BALANCE_TIMEOUT_MS).finally(() => setIsStale(false)),
	});
	if (loading) return <LoadAndError loading />;
	const action = "load_payment_data";
	if (error)
		return (
			<LoadingProblem
				message="collectPaymentDataError"
				details={{ action, error: error.message }}
				onRetry={() => {
					refetch().catch(() => undefined);
				}}
			/>
		);
	if (isDeleted)
		return <EmptyState icon="alert" title={formatMessage(commonMessages.recordGone)} />;
	const { paymentAmount, clientName, workObjectNumber, workObjectId, clientId } =
		collectPaymentData;
	const missingFields: string[] = [];
	if (!Number.isFinite(paymentAmount)) missingFields.push("paymentAmount");
	if (!clientName) missingFields.push("clientName");
	if (!workObjectNumber) missingFields.push("workObjectNumber");
	if (missingFields.length)
		return (
			<LoadingProblem
				message="invalidPaymentData"
				details={{ action, workObjectId, clientId, missing: missingFields.join(", ") }}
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

interface LoadingProblemProps {
	message: "invalidRouteParamsError" | "invalidPaymentData" | "collectPaymentDataError";
	/** For the log: names what is missing, without any of the client's data. */
	details: Record<string, string | undefined>;
	onRetry?: () => void;
}

function LoadingProblem({ message, details, onRetry }: LoadingProblemProps) {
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
