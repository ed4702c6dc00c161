import { type RouteProp, useRoute } from "@react-navigation/native";
import { useIntl } from "react-intl";
import type { RouteParams } from "@/navigation/routes";
import { useSetUpContext } from "../../context";
import {
	originOf,
	SetUpHeader,
	useBriskoPaymentsSetUpNavigationController,
} from "../../navigation";
import { messages } from "./messages";
import { StripeHostedOnboarding } from "./StripeHostedOnboarding";
import { useWebViewShouldLoadAndNavigate } from "./useWebViewShouldLoadAndNavigate";

type Route = RouteProp<{ Screen: RouteParams["BriskoPaymentsStripeHostedOnboarding"] }>;

export function StripeHostedOnboardingLoader() {
	const { formatMessage } = useIntl();
	const { params } = useRoute<Route>();
	const { navigateToNextStep } = useBriskoPaymentsSetUpNavigationController(useSetUpContext());
	const page = useWebViewShouldLoadAndNavigate({
		returnUrl: params.returnUrl,
		reAuthUrl: params.refreshUrl,
		origin: originOf(params),
		navigateToNextStep,
	});
	return (
		<>
			<SetUpHeader title={formatMessage(messages.stripeHostedOnboardingTitle)} isSideStep />
			<StripeHostedOnboarding url={params.url} {...page} />
		</>
	);
}
