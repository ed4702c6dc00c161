import { useNavigation } from "@react-navigation/native";
import { useRef, useState } from "react";
import { useIntl } from "react-intl";
import { View, type ViewInstance } from "react-native";
import { TapToPayAnimation } from "@/components/TapToPayAnimation";
import { navigateBack, POS_HOW_IT_WORKS_ROUTE } from "@/navigation/routes";
import {
	buildThemedStyles,
	type FormProps,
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

/** The height of the save bar, with its margins. */
const BAR = 100;
/** The header's height, until it is measured. */
const USUAL_TOP = 115;
/** The height of the heading and the text about the fee. */
const TEXTS = 170;

/** Shows how a card pays, and leads into a demo sale. */
export function POSHowItWorks() {
	const { formatMessage } = useIntl();
	const steps = useSetupWizardSteps();
	const navigation = useNavigation();
	// After the wizard, this screen can be opened from Home, and the user can go back.
	const [isOverTabs] = useState(() => navigation.canGoBack());
	const learnMore: NonNullable<FormProps<object>["secondaryActions"]>[number] = {
		label: formatMessage(messages.learnMoreButtonLabel),
		icon: "help",
		handleAction: { onSubmit: async () => openExternalUrl({ url: BRISKO_TAP_TO_PAY_HELP_CENTER }) },
	};
	return (
		<WizardStep
			name="POSHowItWorks"
			steps={steps}
			progress={null}
			onBack={isOverTabs ? navigateBack : undefined}
			saveButtonLabel={formatMessage(messages.buttonLabel)}
			secondaryActions={[learnMore]}
			onSaved={steps.handleCompletedSetupWizard}
			toInput={() => ({
				completed: true,
				questionsAndAnswers: toQuestionsAndAnswers([
					QUESTIONS_AND_ANSWERS_KEYS.LAST_SUBMITTED_ROUTE_MOBILE,
					POS_HOW_IT_WORKS_ROUTE,
				]),
			})}
		>
			<HowItWorks />
		</WizardStep>
	);
}

function HowItWorks() {
	const { formatMessage } = useIntl();
	const { width, height } = useFreeSpace();
	const styles = useStyles();
	const block = useRef<ViewInstance>(null);
	// A banner may stand above the header.
	const [top, setTop] = useState(USUAL_TOP);
	const measure = () => measureOnScreen(block.current, (_x, y) => setTop(Math.max(0, y)));
	const room = height - top - BAR;
	const side = Math.max(140, Math.min(width - 72, room - TEXTS));
	return (
		<View ref={block} onLayout={measure} style={[styles.block, { minHeight: room }]}>
			<View style={styles.film}>
				<TapToPayAnimation size={side} accessibilityLabel={formatMessage(messages.filmA11yLabel)} />
			</View>
			<Heading level="title">{formatMessage(messages.headingText)}</Heading>
			<Typography fontStyle="italic" color="textSecondary">
				{formatMessage(messages.descriptionText)}
			</Typography>
		</View>
	);
}

const useStyles = buildThemedStyles((tokens) => ({
	block: { gap: tokens["space-small"], padding: tokens["space-base"] },
	film: {
		flexGrow: 1,
		alignItems: "center",
		justifyContent: "center",
		overflow: "hidden",
		marginBottom: tokens["space-small"],
		borderRadius: tokens["radius-larger"],
		backgroundColor: tokens["color-surface--background"],
	},
}));
