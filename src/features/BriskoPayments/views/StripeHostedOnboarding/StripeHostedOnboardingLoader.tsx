import { useIntl } from "react-intl";
import { useParams } from "@/navigation/routes";
import { useSetUpContext } from "../../context";
import {
	originOf,
	SetUpHeader,
	useBriskoPaymentsSetUpNavigationController,
} from "../../navigation";
import { messages } from "./messages";
import { StripeHostedOnboarding } from "./StripeHostedOnboarding";
import { useWebViewShouldLoadAndNavigate } from "./useWebViewShouldLoadAndNavigate";

export function StripeHostedOnboardingLoader() {
	const { formatMessage } = useIntl();
	const params = useParams("BriskoPaymentsStripeHostedOnboarding");
	const setUpStatus = useSetUpContext();
	const { navigateToNextStep } = useBriskoPaymentsSetUpNavigationController(setUpStatus);
	const { mayOpen, isLeavingPage } = useWebViewShouldLoadAndNavigate({
		returnUrl: params.returnUrl,
		reAuthUrl: params.refreshUrl,
		origin: originOf(params),
		navigateToNextStep,
	});
	return (
		<>
			<SetUpHeader title={formatMessage(messages.stripeHostedOnboardingTitle)} isSideStep />
			<StripeHostedOnboarding url={params.url} mayOpen={mayOpen} isLeavingPage={isLeavingPage} />
		</>
	);
}
