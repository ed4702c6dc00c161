import { useIntl } from "react-intl";
import { Button, Heading } from "@/tessaline";
import { CentredPage } from "../../components/CentredPage";
import { OnboardingContinueSVG } from "../../components/drawings";
import { SupportLine } from "../../components/SupportLine";
import { messages } from "./messages";

interface ResumeSignUpProps {
	onResumeSignUp: () => Promise<void>;
	isLoading: boolean;
}

export function ResumeSignUp({ onResumeSignUp, isLoading }: ResumeSignUpProps) {
	const { formatMessage } = useIntl();
	return (
		<CentredPage>
			<OnboardingContinueSVG />
			<Heading level="subtitle" align="center">
				{formatMessage(messages.resumeSignUpHeading)}
			</Heading>
			<SupportLine text={formatMessage(messages.resumeSignUpSubHeading)} breaksBeforeAddress />
			<Button
				fullWidth={false}
				label={formatMessage(messages.completeApplicationButtonLabel)}
				onPress={() => void onResumeSignUp()}
				loading={isLoading}
			/>
		</CentredPage>
	);
}
