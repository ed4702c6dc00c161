import { useNavigation } from "@react-navigation/native";
import { useRef, useState } from "react";
import { useIntl } from "react-intl";
import { View, type ViewInstance } from "react-native";
import { TapToPayAnimation } from "@/components/TapToPayAnimation";
import { navigateBack, POS_HOW_IT_WORKS_ROUTE } from "@/navigation/routes";
import {
	buildThemedStyles,
	type FormSecondaryAction,
	Heading,
	measureOnScreen,
	Typography,
	useFreeSpace,
} from "@/tessaline";
import { BRISKO_TAP_TO_PAY_HELP_CENTER } from "@/utils/links";
import { openExternalUrl } from "@/utils/openExternalUrl";
import { WizardStep } from "../../components/WizardStep";
import { useSetupWizardSteps } from "../../hooks";
import { QUESTIONS_AND_ANSWERS_KEYS, toQuestionsAndAnswers } from "../../utils/questions";
import { messages } from "./messages";

/** With its margins. */
const SAVE_BAR_HEIGHT_PX = 100;
/** The space above the content, until it is measured. */
const USUAL_HEADER_HEIGHT_PX = 115;
/** The heading and the text about the fee. */
const TEXTS_HEIGHT_PX = 170;
/** The space to the left and right of the animation, together. */
const ANIMATION_MARGINS_PX = 72;
const MIN_ANIMATION_SIZE_PX = 140;

/** Shows how a card pays, and leads into a demo sale. */
export function POSHowItWorks() {
	const { formatMessage } = useIntl();
	const wizard = useSetupWizardSteps();
	const navigation = useNavigation();
	// After the wizard, this screen can be opened from Home, and the user can go back.
	const [canGoBack] = useState(() => navigation.canGoBack());
	const learnMoreAction: FormSecondaryAction = {
		label: formatMessage(messages.learnMoreButtonLabel),
		icon: "help",
		handleAction: { onSubmit: async () => openExternalUrl({ url: BRISKO_TAP_TO_PAY_HELP_CENTER }) },
	};
	return (
		<WizardStep
			name="POSHowItWorks"
			wizard={wizard}
			progress={null}
			onBack={canGoBack ? navigateBack : undefined}
			saveButtonLabel={formatMessage(messages.buttonLabel)}
			secondaryActions={[learnMoreAction]}
			onSaved={wizard.handleCompletedSetupWizard}
			toInput={() => ({
				completed: true,
				questionsAndAnswers: toQuestionsAndAnswers([
					QUESTIONS_AND_ANSWERS_KEYS.LAST_SUBMITTED_ROUTE_MOBILE,
					POS_HOW_IT_WORKS_ROUTE,
				]),
			})}
		>
			<HowItWorksContent />
		</WizardStep>
	);
}

function HowItWorksContent() {
	const { formatMessage } = useIntl();
	const { width, height } = useFreeSpace();
	const styles = useStyles();
	const contentRef = useRef<ViewInstance>(null);
	// It is measured, since a banner may stand above the header.
	const [contentTop, setContentTop] = useState(USUAL_HEADER_HEIGHT_PX);
	const measureContentTop = () =>
		measureOnScreen(contentRef.current, (_x, y) => setContentTop(Math.max(0, y)));
	const contentHeight = height - contentTop - SAVE_BAR_HEIGHT_PX;
	const animationSize = Math.max(
		MIN_ANIMATION_SIZE_PX,
		Math.min(width - ANIMATION_MARGINS_PX, contentHeight - TEXTS_HEIGHT_PX),
	);
	return (
		<View
			ref={contentRef}
			onLayout={measureContentTop}
			style={[styles.content, { minHeight: contentHeight }]}
		>
			<View style={styles.animation}>
				<TapToPayAnimation
					size={animationSize}
					accessibilityLabel={formatMessage(messages.filmA11yLabel)}
				/>
			</View>
			<Heading level="title">{formatMessage(messages.headingText)}</Heading>
			<Typography fontStyle="italic" color="textSecondary">
				{formatMessage(messages.descriptionText)}
			</Typography>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	content: { gap: tokens["space-small"], padding: tokens["space-base"] },
	animation: {
		flexGrow: 1,
		alignItems: "center",
		justifyContent: "center",
		overflow: "hidden",
		marginBottom: tokens["space-small"],
		borderRadius: tokens["radius-larger"],
		backgroundColor: tokens["color-surface--background"],
	},
}));
