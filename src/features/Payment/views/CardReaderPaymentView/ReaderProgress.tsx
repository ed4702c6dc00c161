import { useIntl } from "react-intl";
import { Picture } from "@/components/Picture";
import { checkingMessages } from "@/components/UnconfirmedRequestNotice";
import { Announced, buildThemedStyles, Heading, Text } from "@/tessaline";
import { useIsChecking } from "@/utils/unconfirmedRequests";
import { CardReaderStep as Step } from "../../cardReader/paymentReaderState";
import { messages } from "./messages";
import type { StepDescription } from "./stepDescriptions";

/** The steps in which the app may search for an earlier payment. */
const STEPS_WITH_SEARCH: readonly Step[] = [
	Step.CREATING_PAYMENT_INTENT,
	Step.CAPTURING_PAYMENT_INTENT,
];

interface ReaderProgressProps {
	currentStep: Step;
	description: StepDescription;
}

/** Tells the user what to do now, in a few words and a picture. */
export function ReaderProgress({ currentStep, description }: ReaderProgressProps) {
	const styles = useStyles();
	const { formatMessage } = useIntl();
	// The search may belong to something else, which must not hide the request to present the card.
	const isSearching = useIsChecking() && STEPS_WITH_SEARCH.includes(currentStep);
	const heading = isSearching ? formatMessage(messages.processingMessage) : description.heading;
	const detail = isSearching ? formatMessage(checkingMessages.checking) : description.detail;
	return (
		<>
			<Picture shapes={description.picture} grid={[160, 234]} width={160} height={234} />
			<Announced style={styles.texts}>
				<Heading level="subtitle" align="center">
					{heading}
				</Heading>
				{/* The space keeps the line's height. */}
				<Text variation="subdued" align="center">
					{detail || " "}
				</Text>
			</Announced>
		</>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	texts: { gap: tokens["space-small"], minHeight: 90 },
}));
