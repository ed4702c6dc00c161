import { type PropsWithChildren, useRef } from "react";
import { useIntl } from "react-intl";
import { View } from "react-native";
import type { FormWizardPosition } from "@/components/FormWizard";
import { usePrivateScreen } from "@/hooks/usePrivateScreen";
import { buildThemedStyles, Heading } from "@/tessaline";
import { LastFourForm } from "./components/LastFourForm";
import { PINForm } from "./components/PINForm";
import { Result } from "./components/Result";
import { messages } from "./messages";
import { useConfirmClose } from "./useConfirmClose";
import { ActivateNewCardFormWizard, useActivateNewCardWizard } from "./wizard";

/** Activates a card that came by mail, with a PIN that its holder chooses. */
export function ActivateNewCard() {
	const positionRef = useRef<FormWizardPosition>({
		currentStep: 1,
		stepCount: 0,
		isFirstStep: true,
		isLastStep: false,
		isResults: false,
	});
	useConfirmClose(positionRef);
	usePrivateScreen();
	return (
		<ActivateNewCardFormWizard
			ref={positionRef}
			stepWrapper={<StepCounter />}
			resultsComponent={<Result />}
		>
			<LastFourForm />
			<PINForm />
		</ActivateNewCardFormWizard>
	);
}

function StepCounter({ children }: PropsWithChildren) {
	const { formatMessage } = useIntl();
	const styles = useStyles();
	const { currentStep: step, stepCount: count } = useActivateNewCardWizard();
	return (
		<View style={styles.page}>
			<View style={styles.counter}>
				<Heading level="subHeading" variation="subdued">
					{formatMessage(messages.step, { step, count })}
				</Heading>
			</View>
			{children}
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	page: { flex: 1, backgroundColor: tokens["color-surface"] },
	counter: { paddingTop: tokens["space-large"], paddingHorizontal: tokens["space-base"] },
}));
